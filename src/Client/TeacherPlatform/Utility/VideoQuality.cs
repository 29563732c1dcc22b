namespace Client.TeacherPlatform.Utility;

/// <summary>How fine the pictures of videos are.</summary>
public enum VideoQuality
{
    Low = 0,
    Medium = 1,
    High = 2,
}
