using System;

namespace Client.TeacherPlatform.Sections.Library;

public sealed partial class Library
{
    /// <summary>Ranges of an activity's duration, of about five minutes each. Not used at present.</summary>
    [Flags]
    public enum DurationFilter
    {
        None = 0,
        Group1 = 1,
        Group2 = 2,
        Group3 = 4,
        Group4 = 8,
        Group5 = 16,
        Group6 = 32,
        Group7 = 64,
        Group8 = 128,
        All = 255,
    }
}
