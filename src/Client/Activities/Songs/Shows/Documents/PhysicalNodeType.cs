namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The kinds of physical in a song document.</summary>
public enum PhysicalNodeType
{
    /// <summary>An instance of any object template.</summary>
    Generic = 0,

    /// <summary>A named classmate.</summary>
    Student = 1,

    Camera = 2,

    /// <summary>The board on which the child chooses pictures.</summary>
    SelectionUI = 3,

    /// <summary>The parameters of the music.</summary>
    FMODSetter = 4,

    /// <summary>The band and the curtains.</summary>
    StageController = 5,
}
