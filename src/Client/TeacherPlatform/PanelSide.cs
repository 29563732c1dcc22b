namespace Client.TeacherPlatform;

/// <summary>The edges of the screen from which a panel can come.</summary>
public enum PanelSide
{
    Unassigned = 0,
    Right = 1,
    Left = 2,
    Top = 3,
    Bottom = 4,
}
