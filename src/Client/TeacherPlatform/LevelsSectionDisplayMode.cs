namespace Client.TeacherPlatform;

/// <summary>What the cards of the first page stand for.</summary>
public enum LevelsSectionDisplayMode
{
    LevelSelection = 0,
    CourseSelection = 1,
}
