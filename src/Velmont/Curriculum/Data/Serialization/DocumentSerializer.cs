using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Reads and writes documents with its own settings, so that several serialisers can run in parallel on any thread.</summary>
public sealed class DocumentSerializer
{
    private const int MaxNesting = 64;

    private static readonly CurriculumDocumentTypesBinder Binder = new();

    private readonly JsonSerializer _serializer;
    private readonly Formatting _formatting;

    /// <param name="context">The registries and settings to read and write with.</param>
    /// <param name="formatting">Whether to indent the output.</param>
    public DocumentSerializer(DocumentLinkContext context, Formatting formatting = Formatting.Indented)
    {
        Context = context;
        _formatting = formatting;
        _serializer = JsonSerializer.Create(new JsonSerializerSettings
        {
            TypeNameHandling = TypeNameHandling.Auto,
            NullValueHandling = NullValueHandling.Ignore,
            // An id may look like a date.
            DateParseHandling = DateParseHandling.None,
            MaxDepth = MaxNesting,
            CheckAdditionalContent = true,
            SerializationBinder = Binder,
#pragma warning disable SYSLIB0050 // The only way to pass data to converters.
            Context = new StreamingContext(StreamingContextStates.All, context),
#pragma warning restore SYSLIB0050
        });
    }

    public DocumentLinkContext Context { get; }

    /// <summary>Reads and registers documents of each type, and finds one of them, because the first calls are slow.</summary>
    /// <remarks>Safe to call on a worker thread.</remarks>
    public static void WarmUp()
    {
        // The runtime compiles the call that registers a document of some type only when it is made for the second time.
        const int Reads = 2;
        var registry = new DocumentLinkCollection("warm-up");
        var serializer = new DocumentSerializer(new DocumentLinkContext { DocumentCollection = registry, AutoRegisterDocuments = true });
        var samples = serializer.Write(SampleDocuments.All());
        for (var i = 0; i < Reads; i++)
            serializer.ReadCollection(samples);
        // All samples have the same id, so the registry holds only the last one.
        foreach (var document in registry)
            registry.Get(document.ID);
    }

    /// <summary>Reads an array of documents of any type.</summary>
    public List<ICurriculumDocument> ReadCollection(string json) => ReadCollection(new StringReader(json));

    /// <inheritdoc cref="ReadCollection(string)"/>
    public List<ICurriculumDocument> ReadCollection(TextReader json)
    {
        using var reader = new JsonTextReader(json);
        var documents = _serializer.Deserialize<List<ICurriculumDocument>>(reader) ?? [];
        documents.RemoveAll(static document => document == null);
        return documents;
    }

    /// <summary>Reads one document; null when the text is empty.</summary>
    public T? ReadDocument<T>(string json)
    {
        using var reader = new SingleDocumentReader(new StringReader(json));
        return _serializer.Deserialize<T>(reader);
    }

    public string Write(ICurriculumDocument document) => Write(document, typeof(ICurriculumDocument));

    public string Write(IEnumerable<ICurriculumDocument> documents) => Write(documents.ToList(), typeof(List<ICurriculumDocument>));

    private string Write(object value, Type declared)
    {
        using var text = new StringWriter { NewLine = "\n" };
        using var writer = new JsonTextWriter(text) { Formatting = _formatting };
        _serializer.Serialize(writer, value, declared);
        writer.Flush();
        return text.ToString();
    }
}
