namespace Client.EntrySequence.Build;

/// <summary>What sets a development build apart from the one that users get.</summary>
public interface IBuildConfiguration
{
    bool ShowDebugMenu { get; }

    bool ShowFPS { get; }

    /// <summary>Whether reports of errors also go to the developers' chat.</summary>
    bool UseSlackBugReporter { get; }

    bool CanDoShowAllCoursesCheat { get; }

    bool AllowCheats { get; }

    /// <summary>Whether debug messages and warnings reach the console.</summary>
    bool EnableDebugLogging { get; }

    /// <summary>Whether costly checks run.</summary>
    bool MakeAsserts { get; }
}
