using System.IO;
using Client.TeacherPlatform.Utility;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Classroom;

public sealed class ImporterPathUtilityTests : FlowTestBase
{
    [Theory]
    [InlineData("Tools/Importer/bin/Debug", "EngineProject/Assets/Resources/TeacherPlatform/LevelsThai.bytes")]
    [InlineData("EngineProject/Assets", "EngineProject/Assets/Resources/TeacherPlatform/LevelsThai.bytes")]
    public void ImporterPathUtilityFindsTheEnginesFiles(string start, string expected)
    {
        var folder = Path.Combine(Path.GetTempPath(), "project");
        Assert.Equal(
            Path.Combine(folder, expected),
            ImporterPathUtility.GetEditorPath(Path.Combine(folder, start), ImporterPathUtility.DataType.Levels, Language.Thai, windows: false));
    }
}
