using Client.Account;
using Client.Localisation;
using GameEngine;

namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>Parses "-language NUMBER" and "-branch_override NAME".</summary>
/// <remarks>The branch name is only stored: <see cref="ApplicationUtility"/>, which reads it, is not used at present.</remarks>
public sealed class CommandLineArgProcessor : ICommandLineArgProcessor
{
    private const string LanguageOption = "-language";
    private const string BranchOption = "-branch_override";

    public void Process(out int desiredLanguage)
    {
        desiredLanguage = LocalisationManager.NoChoice;
        var arguments = Application.CommandLine;
        for (var i = 0; i < arguments.Count - 1; i++)
        {
            switch (arguments[i])
            {
                case LanguageOption:
                    desiredLanguage = int.TryParse(arguments[i + 1], out var language) ? language : LocalisationManager.NoChoice;
                    break;
                case BranchOption:
                    DevicePrefs.SetString(DevicePrefKeys.BranchOverride, arguments[i + 1]);
                    break;
            }
        }
    }

    /// <summary>Whether the argument is "-language" or "-branch_override". A value follows each of them.</summary>
    internal static bool IsOption(string argument) => argument is LanguageOption or BranchOption;
}
