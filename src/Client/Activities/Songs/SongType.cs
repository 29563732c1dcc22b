namespace Client.Activities.Songs;

/// <summary>The families of songs. The first two are song shows, the others are timeline songs.</summary>
public enum SongType
{
    Hello,
    OldMacdonald,
    Numbers,
    Question,
    YesNo,
}
