using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client;
using Client.EditorWorldData;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.WorldData;

/// <summary>An area that is open for editing: its editor objects, loaded from their files into a scene of their own.</summary>
/// <remarks>The scene has the area's name and is the active one until the area is disposed. Only one area can be open at a time.</remarks>
public sealed class EditorArea : IDisposable
{
    /// <summary>The folder with one subfolder for each area, relative to the project's top folder.</summary>
    public const string ProjectFolder = "content/world-data";

    private readonly string _folder;
    private readonly Scene _previousScene = Scenes.Active;
    private readonly Scene _scene;

    /// <summary>Creates the empty editor scene; <see cref="Load"/> fills it.</summary>
    public EditorArea(string worldDataFolder, string name)
    {
        Name = name;
        _folder = Path.Combine(worldDataFolder, name) + Path.DirectorySeparatorChar;
        _scene = Scenes.Create(name);
        Scenes.Active = _scene;
        Root = new SceneObject("World Data").Add<WorldDataBehaviour>();
    }

    public string Name { get; }

    public WorldDataBehaviour Root { get; }

    /// <summary>The top-level objects, each of which becomes a nested class.</summary>
    public IEnumerable<EditorObject> Groups => ChildrenOf(Root.SceneObject.Transform);

    /// <summary>The objects below all groups, in declaration order.</summary>
    public IEnumerable<EditorObject> Records => Groups.SelectMany(Descendants);

    internal AreaOrder Order { get; private set; } = new();

    private string OrderFile => _folder + AreaOrder.FileName;

    /// <summary>"Group.Record", or "Group" for a top-level object.</summary>
    public static string KeyOf(EditorObject editorObject) =>
        editorObject.ParentObject == null ? editorObject.Name : $"{editorObject.GetSubAreaName()}.{editorObject.GetCodeSafeName()}";

    /// <exception cref="InvalidDataException">A file cannot be read; the message names it.</exception>
    public void Load()
    {
        if (!Directory.Exists(_folder))
            return;
        if (File.Exists(OrderFile))
            WithFileName(OrderFile, () => Order = AreaOrder.Parse(File.ReadAllText(OrderFile)));
        var objects = new List<EditorObject>();
        foreach (var file in Directory.GetFiles(_folder, "*" + EditorObjectSerializer.FileExtension).Order(StringComparer.Ordinal))
            WithFileName(file, () => objects.Add(Create(file)));
        foreach (var editorObject in objects)
            WithFileName(editorObject.Filename, () => EditorObjectSerializer.LoadFromText(editorObject));
        foreach (var editorObject in objects)
            WithFileName(editorObject.Filename, editorObject.AttachToParent);
    }

    /// <summary>Writes the files of all objects, and deletes those of removed objects.</summary>
    public void Save()
    {
        Directory.CreateDirectory(_folder);
        var objects = Groups.Concat(Records).ToArray();
        foreach (var editorObject in objects)
            EditorObjectSerializer.SaveAsText(editorObject, _folder);
        var ids = objects.Select(static editorObject => editorObject.ID).ToHashSet();
        foreach (var file in Directory.GetFiles(_folder, "*" + EditorObjectSerializer.FileExtension))
        {
            if (!ids.Contains(Path.GetFileNameWithoutExtension(file)))
                File.Delete(file);
        }

        var order = Order.ToJson();
        if (!File.Exists(OrderFile) || File.ReadAllText(OrderFile) != order)
            AtomicFile.Write(OrderFile, order);
    }

    /// <summary>All objects below one, depth first.</summary>
    public IEnumerable<EditorObject> Descendants(EditorObject parent) => ChildrenOf(parent.Transform).SelectMany(child => Descendants(child).Prepend(child));

    public EditorObject? Find(string key) => Groups.Concat(Records).FirstOrDefault(editorObject => KeyOf(editorObject) == key);

    public void Dispose()
    {
        Root.SceneObject.Destroy();
        Scenes.Active = _previousScene;
        Scenes.UnloadAsync(_scene);
    }

    private static EditorObject Create(string file) =>
        EditorObjectSerializer.CreateFromFile(file, Path.GetFileNameWithoutExtension(file)) ?? throw new FormatException("The file is empty.");

    private static void WithFileName(string file, Action read)
    {
        try
        {
            read();
        }
        catch (Exception exception)
        {
            throw new InvalidDataException($"{file}: {exception.GetBaseException().Message}", exception);
        }
    }

    private IEnumerable<EditorObject> ChildrenOf(Transform parent)
    {
        var children = parent.Children.Select(static child => child.Get<EditorObject>()).OfType<EditorObject>();
        return AreaOrder.Sort(children.OrderBy(static child => child.GetCodeSafeName(), StringComparer.OrdinalIgnoreCase), Order.Records, KeyOf);
    }
}
