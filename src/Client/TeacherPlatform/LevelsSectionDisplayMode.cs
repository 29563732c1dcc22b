namespace Client.TeacherPlatform;

/// <summary>Selects whether the cards of the level page represent courses or the levels of one course.</summary>
public enum LevelsSectionDisplayMode
{
    LevelSelection = 0,
    CourseSelection = 1,
}
