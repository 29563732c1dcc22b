using System;
using System.IO;
using Client;
using Tests.Support;
using Xunit;

namespace Tests.StartUp;

/// <summary>Tests of what the program prints when it cannot start as the command line asks.</summary>
public sealed class LaunchTests : FlowTestBase
{
    private const string BaseFolderKey = "APP_CONTEXT_BASE_DIRECTORY";

    private readonly string _baseFolder = AppContext.BaseDirectory;

    /// <summary>Lets the program find its content, which is not copied beside the tests.</summary>
    public LaunchTests() => AppContext.SetData(BaseFolderKey, Path.GetDirectoryName(ProjectFolder.ContentPack) + Path.DirectorySeparatorChar);

    public override void Dispose()
    {
        AppContext.SetData(BaseFolderKey, _baseFolder);
        base.Dispose();
    }

    [Theory]
    [InlineData("--data", "--data needs a value.")]
    [InlineData("--data ", "--data needs a value.")]
    [InlineData("--shot --debug", "--shot needs a value.")]
    [InlineData("--after soon", "--after needs a number of seconds, not \"soon\".")]
    [InlineData("--after -1", "--after needs a number of seconds, not \"-1\".")]
    [InlineData("--data /dev/null/data", "The data folder \"/dev/null/data\" cannot be written.")]
    [InlineData("--scene Nowhere", "There is no scene \"Nowhere\".")]
    [InlineData("--debug", "The session's log can't be written: The file 'FOLDER/sessions' already exists.", "sessions")]
    public void ProgramSaysWhyItCannotStart(string arguments, string expected, string? fileInDataFolder = null)
    {
        using var dataFolder = new TemporaryFolder();
        if (fileInDataFolder != null)
            File.WriteAllText(Path.Combine(dataFolder.Path, fileInDataFolder), "");
        using var output = new StringWriter();
        using (new RedirectedErrorOutput(output))
            Assert.Equal(1, Program.Main(["--data", dataFolder.Path, .. arguments.Split(' ')]));
        Assert.Equal(expected.Replace("FOLDER", dataFolder.Path), output.ToString().TrimEnd());
    }
}
