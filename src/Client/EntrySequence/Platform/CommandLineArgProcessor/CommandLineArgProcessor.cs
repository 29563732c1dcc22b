using Client.Account;
using GameEngine;

namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>Understands "-language NUMBER" and "-branch_override NAME". The name is remembered for later runs.</summary>
public sealed class CommandLineArgProcessor : ICommandLineArgProcessor
{
    public void Process(out int desiredLanguage)
    {
        desiredLanguage = -1;
        var arguments = Application.CommandLine;
        for (var i = 0; i < arguments.Count - 1; i++)
        {
            if (arguments[i] == "-language" && !int.TryParse(arguments[i + 1], out desiredLanguage))
                desiredLanguage = -1;
            else if (arguments[i] == "-branch_override")
                DevicePrefs.SetString("branch_override", arguments[i + 1]);
        }
    }
}
