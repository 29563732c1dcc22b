using Client.Localisation;

namespace Client.TeacherPlatform.Utility;

/// <summary>Formats a number of seconds as minutes and seconds.</summary>
public static class TimeFormatter
{
    private const int SecondsPerMinute = 60;

    /// <summary>Formats the time without a unit, such as "2:05". Not used at present.</summary>
    public static string Format(int totalSeconds) => $"{GetMinutesOnly(totalSeconds)}:{GetSecondsOnly(totalSeconds)}";

    /// <summary>Formats the time with its unit, in the language of the user interface.</summary>
    public static string FormatWithUnit(int totalSeconds) =>
        string.Format(Strings.DIYLessons.LessonEdit.Activity.TimeEstimateWithSeconds, GetMinutesOnly(totalSeconds), GetSecondsOnly(totalSeconds));

    public static string GetMinutesOnly(int totalSeconds) => $"{totalSeconds / SecondsPerMinute}";

    /// <summary>Returns the seconds beyond the last whole minute, always with two digits.</summary>
    public static string GetSecondsOnly(int totalSeconds) => $"{totalSeconds % SecondsPerMinute:00}";
}
