using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Reflection;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes documents as JSON: collections, single documents and authoring files.</summary>
/// <remarks>
/// Only <see cref="Initialize"/>, <see cref="Current"/>, <see cref="DeserializeDocument{T}"/> and <see cref="GetTypeDirectory"/> are used at present.
/// </remarks>
public static class CurriculumDocumentLoader
{
    public static bool AutoRegisterDocuments
    {
        get => Current.Context.AutoRegisterDocuments;
        set => Current.Context.AutoRegisterDocuments = value;
    }

    /// <summary>The current serialiser. A read that spans several frames should keep its own reference, in case this one is replaced.</summary>
    internal static DocumentSerializer Current { get; private set; } = Serializer(null, null, true);

    /// <summary>Sets the registries in which links read from now on are resolved.</summary>
    public static void Initialize(DocumentLinkCollection? documentLinkCollection, DocumentLinkCollection? objectDictionary, bool autoRegisterDocuments) =>
        Current = Serializer(documentLinkCollection, objectDictionary, autoRegisterDocuments);

    /// <summary>Parses a document; null if the text contains none.</summary>
    public static ICurriculumDocument? CreateDocument(string json) => Current.ReadDocument<object>(json) as ICurriculumDocument;

    /// <summary>Parses an external document without registering it, so that it cannot replace an existing one.</summary>
    public static T? DeserializeDocument<T>(string json) => Unregistered().ReadDocument<T>(json);

    public static List<ICurriculumDocument> CreateCollection(string json) => Current.ReadCollection(json);

    public static ICurriculumDocument? LoadDocument(string fileName) => LoadDocument(fileName, out _);

    public static ICurriculumDocument? LoadDocument(string fileName, out string fileContent)
    {
        fileContent = File.ReadAllText(fileName);
        return CreateDocument(fileContent);
    }

    public static string SerializeDocument(ICurriculumDocument document) => Current.Write(document);

    public static void SaveCollection(string fileName, IEnumerable<ICurriculumDocument> documents) => Save(fileName, Current.Write(documents));

    public static void SaveDocument(string root, ICurriculumDocument document) => SaveDocument(root, document, out _);

    public static void SaveDocument(string root, string json, ICurriculumDocument document) => Save(FileOf(root, document), json);

    public static void SaveDocument(string root, ICurriculumDocument document, out string json)
    {
        json = SerializeDocument(document);
        SaveDocument(root, json, document);
    }

    /// <summary>Returns the name of the folder for documents of this type.</summary>
    public static string GetTypeDirectory(ICurriculumDocument document) =>
        document.GetType().GetCustomAttribute<SerializationNameAttribute>()?.Name ?? document.GetType().Name;

    public static string CreateFileName(ICurriculumDocument document) => document.ID + ".json";

    public static void DeleteDocument(string root, ICurriculumDocument document)
    {
        var file = FileOf(root, document);
        if (File.Exists(file))
            File.Delete(file);
    }

    /// <summary>Makes a deep copy with a new id.</summary>
    public static ICurriculumDocument? DuplicateDocument(ICurriculumDocument document) =>
        Duplicate<ICurriculumDocument>(document, GetSafeDuplicateName(document.Name));

    /// <inheritdoc cref="DuplicateDocument(ICurriculumDocument)"/>
    public static T? DuplicateDocument<T>(T document)
        where T : ICurriculumDocument => Duplicate<T>(document, document.Name + " (Duplicate)");

    /// <summary>Returns a name for a copy: "Lesson" becomes "Lesson(1)", which becomes "Lesson(2)".</summary>
    public static string GetSafeDuplicateName(string? name)
    {
        if (string.IsNullOrEmpty(name))
            throw new ArgumentException("Supplied a null or empty string to get a duplicate name");
        var open = name.LastIndexOf('(');
        var close = name.LastIndexOf(')');
        return open >= 0 && close > open && int.TryParse(name.AsSpan(open + 1, close - open - 1), CultureInfo.InvariantCulture, out var number)
            ? $"{name[..open]}({number + 1})"
            : name + "(1)";
    }

    /// <summary>Writes one file with linked documents embedded, where their types allow it.</summary>
    public static void ExportEmbeddedDocument(ICurriculumDocument document, string folder)
    {
        var embedding = new DocumentSerializer(Current.Context with { EmbeddedMode = true });
        Save(Path.Combine(folder, CreateFileName(document)), embedding.Write(document));
    }

    private static T? Duplicate<T>(ICurriculumDocument document, string name)
        where T : ICurriculumDocument
    {
        var copy = Unregistered().ReadDocument<T>(SerializeDocument(document));
        if (copy == null)
            return copy;
        copy.ID = new DocumentID();
        copy.Name = name;
        return copy;
    }

    private static DocumentSerializer Unregistered() => new(Current.Context with { AutoRegisterDocuments = false });

    private static DocumentSerializer Serializer(DocumentLinkCollection? documents, DocumentLinkCollection? objects, bool registers) =>
        new(new DocumentLinkContext { DocumentCollection = documents, ObjectDictionary = objects, AutoRegisterDocuments = registers });

    private static string FileOf(string root, ICurriculumDocument document) =>
        Path.Combine(root, GetTypeDirectory(document), CreateFileName(document));

    private static void Save(string file, string json)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        File.WriteAllText(file, json);
    }
}
