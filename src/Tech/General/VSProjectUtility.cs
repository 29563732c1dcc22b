using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Xml.Linq;

namespace Tech.General;

/// <summary>Keeps a project file that lists its sources one by one, and the source control, up to date with generated files. Not used at present.</summary>
/// <remarks>A project that finds its sources by patterns is not changed.</remarks>
public static class VSProjectUtility
{
    private const string CompanionTool = "Tools.TfsApp";

    public static void IncludeCodeFileInProject(string projectPath, string fileName)
    {
        if (!TryLoad(projectPath, out var project, out var folder))
            return;
        var group = FindSources(project, static item => item.Attribute("AssetMappings") == null);
        var path = Path.IsPathRooted(fileName)
            ? Path.GetFullPath(fileName)
            : Path.GetFullPath(fileName.Replace(folder, ""));
        if (group == null || CompileItems(group).Any(item => PathOf(item, folder) == path))
            return;

        var space = project.Root!.Name.Namespace;
        var include = Path.GetRelativePath(folder, path);
        var element = new XElement(space + "Compile", new XAttribute("Include", WithBackslashes(include)));
        if (include.StartsWith("..", StringComparison.Ordinal))
            element.Add(new XElement(space + "Link", LinkOf(path)));
        group.Add(element);
        project.Save(projectPath);
    }

    public static void RemoveCodeFileFromProject(string projectPath, string fileName)
    {
        if (!TryLoad(projectPath, out var project, out var folder))
            return;
        var group = FindSources(project, static _ => true);
        string[] paths = [Path.GetFullPath(fileName), Path.GetFullPath(fileName, folder)];
        var item = group == null ? null : CompileItems(group).FirstOrDefault(candidate => paths.Contains(PathOf(candidate, folder)));
        if (item == null)
            return;
        item.Remove();
        project.Save(projectPath);
    }

    public static void AddFileToTFS(string fullPathAndFilename, string projectPath) =>
        Request("imported:", fullPathAndFilename, projectPath);

    public static void RemoveFileFromTFS(string fullPathAndFilename, string projectPath) =>
        Request("deleted:", fullPathAndFilename, projectPath);

    /// <summary>Leaves a request for the companion tool, which looks for finished ".txt" files only.</summary>
    public static void WriteChange(string argumentString)
    {
        var folder = Path.Combine(Path.GetTempPath(), "EngineTfsPendingChanges");
        Directory.CreateDirectory(folder);
        var file = $"{folder}/{DateTime.Now.ToFileTime()}_{Guid.NewGuid()}.temp";
        File.WriteAllText(file, argumentString);
        File.Move(file, file + ".txt");
    }

    /// <summary>Starts the companion tool for source control, where it is installed.</summary>
    public static void EnsureProcessStarted(string projectPath)
    {
        var running = Process.GetProcessesByName(CompanionTool);
        foreach (var process in running)
            process.Dispose();
        var tool = $"{Path.GetDirectoryName(Path.GetFullPath(projectPath))}/../CompiledTools/{CompanionTool}/{CompanionTool}.exe";
        if (running.Length == 0 && File.Exists(tool))
            Process.Start(new ProcessStartInfo(tool) { CreateNoWindow = true, UseShellExecute = false })?.Dispose();
    }

    private static void Request(string kind, string file, string projectPath)
    {
        WriteChange($"projectpath:{projectPath}\n{kind}{Path.GetFullPath(file)}");
        EnsureProcessStarted(projectPath);
    }

    private static bool TryLoad(string projectPath, out XDocument project, out string folder)
    {
        project = new XDocument();
        folder = "";
        if (!File.Exists(projectPath))
        {
            Log.Error("Project does not exist at path: " + projectPath);
            return false;
        }

        project = XDocument.Load(projectPath);
        folder = Path.GetDirectoryName(Path.GetFullPath(projectPath))
            ?? throw new InvalidOperationException("invalid project path: " + projectPath);
        return true;
    }

    /// <summary>Returns the last item group that lists single sources.</summary>
    private static XElement? FindSources(XDocument project, Func<XElement, bool> isSource) => project.Root!.Elements()
        .LastOrDefault(group => group.Name.LocalName == "ItemGroup" && CompileItems(group).Any(isSource));

    private static IEnumerable<XElement> CompileItems(XElement group) => group.Elements().Where(static item =>
        item.Name.LocalName == "Compile" && item.Attribute("Include") is { } include && !include.Value.Contains('*'));

    private static string PathOf(XElement item, string folder) =>
        Path.GetFullPath(item.Attribute("Include")!.Value.Replace('\\', Path.DirectorySeparatorChar), folder);

    /// <summary>Returns the link path of an external file in the project: below "Resources", or else below "Assets".</summary>
    private static string LinkOf(string path)
    {
        var parts = path.Split('/', '\\');
        var start = Array.IndexOf(parts, "Resources");
        if (start < 0)
            start = Array.IndexOf(parts, "Assets");
        return string.Join('\\', parts[(start + 1)..]);
    }

    private static string WithBackslashes(string path) => path.Replace('/', '\\');
}
