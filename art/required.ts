/** Pictures that the game asks for by a name from its tables. The art build fails when one is not drawn. */
export interface RequiredPictures {
  bundle: string;
  names: string[];
}

export const required: RequiredPictures[] = [];
