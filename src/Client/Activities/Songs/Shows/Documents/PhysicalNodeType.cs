namespace Client.Activities.Songs.Shows.Documents;

/// <summary>What a physical of a song document stands for.</summary>
public enum PhysicalNodeType
{
    /// <summary>Any object template.</summary>
    Generic = 0,

    /// <summary>A named classmate.</summary>
    Student = 1,

    Camera = 2,

    /// <summary>The board on which the child chooses pictures.</summary>
    SelectionUI = 3,

    /// <summary>The music.</summary>
    FMODSetter = 4,

    /// <summary>The band and the curtains.</summary>
    StageController = 5,
}
