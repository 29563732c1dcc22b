namespace Client.TeacherPlatform.Utility;

/// <summary>The quality levels for videos in <see cref="AccountManagementPopup"/>, which hides this choice at present. No video depends on it.</summary>
public enum VideoQuality
{
    Low = 0,
    Medium = 1,
    High = 2,
}
