using System.IO;

namespace Client.TeacherPlatform.Utility;

/// <summary>Builds the paths of the data files that the curriculum's import tools read and write. Not used at present.</summary>
public static class ImporterPathUtility
{
    public const string LocalPath = "TeacherPlatform/{0}";
    public const string EnginePath = "TeacherPlatform/{0}{1}.bytes";
    public const string PathToReports = "/Tools/Reports/AnalyticsProcessor/{0}.bytes";
    public const string ToolingPath = "/.../.../.../.../EngineProject/Assets/Resources/TeacherPlatform/{0}{0}.bytes";
    public const string ToolingPathToCurriculum = "/.../.../.../.../EngineProject/Assets/Resources/Curriculum/{0}";

    private const string EngineProject = "EngineProject";

    /// <summary>The kinds of imported data.</summary>
    public enum DataType
    {
        Activities = 0,
        Units = 1,
        Lessons = 2,
        Levels = 3,
        PhonicsLevels = 4,
        ActivityVariations = 5,
        CurriculumWords = 6,
        CustomLevels = 7,
    }

    public static string GetEnginePath(DataType type, Language language) => string.Format(EnginePath, type, language);

    public static string GetCollectionFileName(DataType type, Language language) => $"{type}{language}.bytes";

    public static string GetToolsPath(string currentDirectory, DataType type) => currentDirectory + string.Format(ToolingPath, type);

    public static string GetToolsPathToCurriculum(string currentDirectory, string fileName) =>
        currentDirectory + string.Format(ToolingPathToCurriculum, fileName);

    public static string ReportsPath(string currentDirectory) => currentDirectory + "/{0}.bytes";

    public static string GetReportsPath(string currentDirectory, DataType type) => $"{currentDirectory}/{type}.bytes";

    public static string GetReportsPathForLoading(DataType type) => $"{type}.bytes";

    /// <summary>Returns the folder of the engine's project, given the output folder of a debug build.</summary>
    public static string FromDebugToEngineProject(string currentDirectory) => Path.GetFullPath(Path.Combine(currentDirectory, "../../../../EngineProject/"));

    /// <summary>Returns the path pattern of the engine's data files, with "{0}" for the type and "{1}" for the language.</summary>
    /// <param name="startingDirectory">A debug build's output folder, the folder that contains the engine's project, or any folder in that project.</param>
    /// <param name="windows">Whether to separate folders by backslashes.</param>
    public static string EditorPath(string startingDirectory, bool windows)
    {
        var path = Path.GetFullPath(ResourcesFolder(new DirectoryInfo(startingDirectory)) + EnginePath);
        return windows ? path.Replace('/', '\\') : path;
    }

    public static string GetEditorPath(string currentDirectory, DataType type, Language language, bool windows) =>
        string.Format(EditorPath(currentDirectory, windows), type, language);

    private static string ResourcesFolder(DirectoryInfo start)
    {
        if (start.Name.Contains("Debug"))
            return FromDebugToEngineProject(start.FullName) + "Assets/Resources/";
        var folder = start;
        while (folder.FullName.Contains(EngineProject) && folder.Parent is { } parent)
            folder = parent;
        return $"{folder.FullName}/{EngineProject}/Assets/Resources/";
    }
}
