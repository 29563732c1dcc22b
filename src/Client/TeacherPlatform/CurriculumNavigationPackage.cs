namespace Client.TeacherPlatform;

/// <summary>A navigation request that leads one step deeper from a course towards a lesson.</summary>
public sealed class CurriculumNavigationPackage : NavigationPackage;
