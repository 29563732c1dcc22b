namespace Client.EntrySequence.Build;

/// <summary>The settings in which development and release builds differ.</summary>
public interface IBuildConfiguration
{
    bool ShowDebugMenu { get; }

    bool ShowFPS { get; }

    /// <summary>Whether error reports are also sent to the developers' chat.</summary>
    bool UseSlackBugReporter { get; }

    /// <summary>Whether the classroom offers all courses, whatever the account has. False in both kinds of build at present.</summary>
    bool CanDoShowAllCoursesCheat { get; }

    bool AllowCheats { get; }

    /// <summary>Whether debug messages and warnings reach the console.</summary>
    bool EnableDebugLogging { get; }

    /// <summary>Whether additional assertions run.</summary>
    bool MakeAsserts { get; }
}
