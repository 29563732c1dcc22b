namespace Client.Activities.AlphabetPhonics;

public static class AlphabetPhonicsActivitySettings
{
    public const int NumberOfVocabs = 3;
    public const string NormalLetterColor = "#FFFFFF";
    public const string FocusedLetterColor = "#B4FF00";
}
