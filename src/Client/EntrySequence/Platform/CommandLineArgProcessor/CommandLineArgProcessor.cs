using Client.Account;
using GameEngine;

namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>Parses "-language NUMBER" and "-branch_override NAME". The branch name is saved for later runs.</summary>
public sealed class CommandLineArgProcessor : ICommandLineArgProcessor
{
    private const string LanguageOption = "-language";
    private const string BranchOption = "-branch_override";

    public void Process(out int desiredLanguage)
    {
        desiredLanguage = -1;
        var arguments = Application.CommandLine;
        for (var i = 0; i < arguments.Count - 1; i++)
        {
            if (arguments[i] == LanguageOption && !int.TryParse(arguments[i + 1], out desiredLanguage))
                desiredLanguage = -1;
            else if (arguments[i] == BranchOption)
                DevicePrefs.SetString(DevicePrefKeys.BranchOverride, arguments[i + 1]);
        }
    }

    /// <summary>Whether the argument is one of these options, each of which takes a value.</summary>
    internal static bool IsOption(string argument) => argument is LanguageOption or BranchOption;
}
