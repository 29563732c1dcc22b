namespace Client.Activities.Songs;

/// <summary>The families of songs. The first two play as shows, the others as timeline songs.</summary>
public enum SongType
{
    Hello,
    OldMacdonald,
    Numbers,
    Question,
    YesNo,
}
