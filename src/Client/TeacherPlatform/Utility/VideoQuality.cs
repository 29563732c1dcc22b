namespace Client.TeacherPlatform.Utility;

/// <summary>The quality levels for videos. Not used at present.</summary>
public enum VideoQuality
{
    Low = 0,
    Medium = 1,
    High = 2,
}
