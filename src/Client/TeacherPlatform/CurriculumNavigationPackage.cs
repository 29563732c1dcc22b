namespace Client.TeacherPlatform;

/// <summary>A step on the way from a course down to a lesson.</summary>
public sealed class CurriculumNavigationPackage : NavigationPackage;
