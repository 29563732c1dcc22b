/*
 * Checks that the path of a language's data file is found from a start folder beside the engine's
 * project as well as from one inside it.
 */
using System.IO;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class ImporterPathUtilityTests : FlowTestBase
{
    [Theory]
    [InlineData("Tools/Importer/bin/Debug")]
    [InlineData("EngineProject/Assets")]
    public void ImporterPathUtilityFindsTheEnginesFiles(string start)
    {
        // The test doesn't create this folder, so the search must work on the path alone.
        var folder = Path.Combine(Path.GetTempPath(), "project");
        Assert.Equal(
            Path.Combine(folder, "EngineProject/Assets/Resources/TeacherPlatform/LevelsThai.bytes"),
            ImporterPathUtility.GetEditorPath(Path.Combine(folder, start), ImporterPathUtility.DataType.Levels, Language.Thai, windows: false));
    }
}
