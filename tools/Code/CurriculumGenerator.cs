/*
 * Turns curriculum.json into C# types: enumerations, document classes with their nested classes,
 * plain classes, and static classes with lookup tables. Generate reads the whole table once and
 * passes its parts to one method for each kind of output. These methods end in the private Write,
 * which derives the folder from the namespace and names no needed types, so nothing here is left
 * out. The generated files refer to each other by names that are partly fixed in this code and
 * partly taken from the table, so both must be changed together.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the document classes, the enumerations and the lookup tables of the curriculum.</summary>
public sealed class CurriculumGenerator : CodeGenerator
{
    private const string Data = "Velmont.Curriculum.Data";
    private const string Documents = Data + ".Documents";
    private const string Mappings = "Client.TeacherPlatform.ActivityMappings";

    /// <summary>The namespaces of types for which the table has none, if they do not belong to the documents.</summary>
    private static readonly Dictionary<string, string> Namespaces = new(StringComparer.Ordinal)
    {
        ["GMAnimationType"] = "Client.Activities",
        ["CurriculumChoice"] = "Client.TeacherPlatform",
        ["LessonEntry"] = Data,
    };

    /// <summary>
    /// Types and attributes of the document and plain classes are written with the short names that
    /// the table or this code gives them. A type from a namespace that is not listed here, and that
    /// does not enclose the generated class, would not compile.
    /// </summary>
    private static readonly string[] Usings =
    [
        "System", "System.Collections.Generic", "System.ComponentModel", "Newtonsoft.Json", "Tech.Localisation",
        Data, Documents, Documents + ".Library", Data + ".Translatables",
    ];

    public override string Name => "curriculum";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var table = sources.Table<CurriculumTable>("curriculum.json");
        WriteEnumerations(table, output);
        // NestedIn holds the short name of a document class. Plain types with such a name are
        // written inside that class, and those with null get a file of their own in the next loop.
        foreach (var document in table.Documents)
            WriteDocument(document, [.. table.PlainTypes.Where(plain => plain.NestedIn == document.Type)], output);
        foreach (var plain in table.PlainTypes.Where(static plain => plain.NestedIn == null))
            WritePlainType(plain, output);
        WriteDocumentTypes(table.Documents, output);
        WriteFormerActivityNames(table, output);
        WriteActivityMappings(table, output);
        WriteTopicIds(table.Topics, output);
        WriteDataSources(table.DataSources, output);
    }

    /// <summary>
    /// The first loop writes the enumerations that the table describes in full. The calls after it
    /// write those whose members come from other lists of the table, and they do so without looking
    /// for an existing type of that name.
    /// </summary>
    private static void WriteEnumerations(CurriculumTable table, CodeOutput output)
    {
        // Enumerations that exist in hand-written code are left out, but not Language: Tech.Localisation.Language is another type, for the UI languages.
        foreach (var row in table.Enumerations.Where(row => output.TypeNamed(row.Name) == null || row.Name == "Language"))
        {
            // The row's own namespace wins, then the one listed for the name, then that of the
            // documents. GMAnimationType without a namespace thus becomes
            // Client.Activities.GMAnimationType.
            var space = row.Namespace ?? Namespaces.GetValueOrDefault(row.Name, Documents);
            WriteEnumeration($"{space}.{row.Name}", row.Members, row.Json == "name", row.Flags, output);
        }

        // Only this name is a short one in the table and needs the namespace in front; the other
        // four are already full names.
        WriteEnumeration($"{Documents}.{table.EnumerationTypes.DataSourceKinds}", table.DataSourceKinds, byName: true, flags: false, output);
        WriteEnumeration(table.EnumerationTypes.Topics, table.Topics, byName: true, flags: false, output);
        WriteEnumeration(table.EnumerationTypes.StorybookSubLevels, table.StorybookSubLevels, byName: true, flags: false, output);
        WriteEnumeration(table.EnumerationTypes.PhonicsLevels, table.PhonicsLevels, byName: true, flags: false, output);
        // Without the converter, Json.NET writes and reads the activity kinds as numbers, so their
        // values are part of the stored format.
        WriteEnumeration(table.EnumerationTypes.ActivityKinds, table.ActivityKinds, byName: false, flags: false, output);
    }

    /// <summary>
    /// Attributes are written with their full names because these files have no using statements.
    /// </summary>
    private static void WriteEnumeration(string type, IReadOnlyList<Member> members, bool byName, bool flags, CodeOutput output) =>
        Write(type, output, writer =>
        {
            writer.WriteLine($"namespace {CodeText.Namespace(type)};");
            writer.WriteLine();
            if (byName)
                writer.WriteLine("[global::Newtonsoft.Json.JsonConverter(typeof(global::Newtonsoft.Json.Converters.StringEnumConverter))]");
            if (flags)
                writer.WriteLine("[global::System.Flags]");
            WriteEnumeration(writer, CodeText.ShortName(type), members);
        });

    /// <summary>
    /// Also writes enumerations nested in a class, so it adds no namespace. Each member gets its
    /// number from the table, so the order of the rows can change without changing values.
    /// </summary>
    private static void WriteEnumeration(CodeFileWriter writer, string name, IReadOnlyList<Member> members)
    {
        writer.WriteLine($"public enum {name}");
        writer.WriteOpeningBrace();
        foreach (var member in members)
        {
            if (member.Obsolete)
                writer.WriteLine("[global::System.Obsolete]");
            writer.WriteLine($"{member.Name} = {member.Value},");
        }

        writer.WriteClosingBrace();
    }

    /// <summary>
    /// The class is partial, so members can be added to it in another file. Its namespace comes
    /// from the row, unlike that of a plain type, which is looked up by name.
    /// </summary>
    private static void WriteDocument(DocumentRow document, IReadOnlyList<PlainRow> nested, CodeOutput output)
    {
        var type = $"{document.Namespace}.{document.Type}";
        Write(type, output, writer =>
        {
            WriteHead(writer, type);
            writer.WriteLine($"[SerializationName({CodeText.Literal(document.SerialisationName)})]");
            writer.WriteLine($"[Description({CodeText.Literal(document.Description)})]");
            if (document.CollectionName != null)
                writer.WriteLine($"[DocumentCollection({CodeText.Literal(document.CollectionName)})]");
            foreach (var tag in document.Tags)
                writer.WriteLine($"[Document(DocumentInfoTag.{tag})]");
            writer.WriteLine($"public partial class {document.Type} : CurriculumDocument<{document.Type}>");
            writer.WriteOpeningBrace();
            WriteMembers(writer, document.Members);
            // A text form is turned into an expression: "{Symbol} | {ID}" becomes an interpolated
            // string with the same text, and "{DisplayName[EnglishUk]}" becomes
            // DisplayName?[TeachingCulture.EnglishUk], which gives null if there is no display
            // name. Without a text form, the class keeps the inherited ToString.
            if (document.TextForm != null)
                writer.WriteLine($"public override string? ToString() => {TextForm(document.TextForm)};");
            foreach (var plain in nested)
                WriteClass(writer, plain);
            writer.WriteClosingBrace();
        });
    }

    private static void WritePlainType(PlainRow plain, CodeOutput output)
    {
        // A plain type has no namespace in the table, so it goes to that of the documents unless
        // the dictionary lists its name, as it does for LessonEntry.
        var type = $"{Namespaces.GetValueOrDefault(plain.Type, Documents)}.{plain.Type}";
        Write(type, output, writer =>
        {
            WriteHead(writer, type);
            WriteClass(writer, plain);
        });
    }

    private static void WriteHead(CodeFileWriter writer, string type)
    {
        writer.WriteUsingStatements(Usings);
        writer.WriteLine($"namespace {CodeText.Namespace(type)};");
        writer.WriteLine();
    }

    private static void WriteClass(CodeFileWriter writer, PlainRow plain)
    {
        writer.WriteLine($"public partial class {plain.Type}");
        writer.WriteOpeningBrace();
        WriteMembers(writer, plain.Members);
        writer.WriteClosingBrace();
    }

    /// <summary>
    /// Used for documents and plain classes alike. Types and defaults are copied unescaped as C#
    /// code, while descriptions and JSON names are turned into literals.
    /// </summary>
    private static void WriteMembers(CodeFileWriter writer, IReadOnlyList<PropertyRow> members)
    {
        foreach (var member in members)
        {
            if (member.Description != null)
                writer.WriteLine($"[Description({CodeText.Literal(member.Description)})]");
            if (member.Required)
                writer.WriteLine("[Required]");
            if (member.Obsolete)
                writer.WriteLine("[Obsolete]");
            // A property whose JSON name equals its own needs no attribute for the name. Order is
            // looked at only in that case.
            if (member.Json != member.Name)
                writer.WriteLine($"[JsonProperty({CodeText.Literal(member.Json)})]");
            else if (member.Order != null)
                writer.WriteLine($"[JsonProperty(Order = {member.Order})]");
            // A property without a default value can be null after reading, so its type gets a
            // question mark unless it already has one: int becomes int?, and string? stays as it
            // is. With the default 5, int stays int and the property ends in "= 5;".
            var nullable = member.Default == null && !member.Type.EndsWith('?') ? "?" : "";
            var value = member.Default == null ? "" : $" = {member.Default};";
            writer.WriteLine($"public {member.Type}{nullable} {member.Name} {{ get; set; }}{value}");
            writer.WriteLine();
        }
    }

    /// <summary>The expression for a text form such as "{Symbol} | {ID}" or "{DisplayName[EnglishUk]}".</summary>
    private static string TextForm(string form) =>
        form.EndsWith("[EnglishUk]}", StringComparison.Ordinal)
            ? form[1..form.IndexOf('[', StringComparison.Ordinal)] + "?[TeachingCulture.EnglishUk]"
            : "$" + CodeText.Literal(form);

    /// <summary>
    /// The entries use the indexer, so if two documents had the same serialisation name, the later
    /// one would silently replace the earlier. The names must therefore be unique in the table.
    /// </summary>
    private static void WriteDocumentTypes(IReadOnlyList<DocumentRow> documents, CodeOutput output)
    {
        const string Type = Documents + ".DocumentTypes";
        Write(Type, output, writer =>
        {
            WriteHead(writer, Type);
            writer.WriteLine("/// <summary>The document types by the names that stand for them in serialized documents.</summary>");
            writer.WriteLine("public static class DocumentTypes");
            writer.WriteOpeningBrace();
            writer.WriteLine("public static readonly IReadOnlyDictionary<string, Type> ByName = new Dictionary<string, Type>(StringComparer.Ordinal)");
            writer.WriteOpeningBrace();
            foreach (var document in documents)
                writer.WriteLine($"[{CodeText.Literal(document.SerialisationName)}] = typeof({document.Type}),");
            writer.WriteClosingBrace(";");
            writer.WriteClosingBrace();
        });
    }

    /// <summary>
    /// The enumeration has to be nested in ActivityMappings because WriteActivityMappings refers to
    /// it as ActivityMappings.ContentSystemActivity. Both classes are in the same namespace, so no
    /// using statement is needed there.
    /// </summary>
    private static void WriteFormerActivityNames(CurriculumTable table, CodeOutput output) =>
        Write(Mappings, output, writer =>
        {
            writer.WriteLine($"namespace {CodeText.Namespace(Mappings)};");
            writer.WriteLine();
            writer.WriteLine("public static partial class ActivityMappings");
            writer.WriteOpeningBrace();
            writer.WriteLine("/// <summary>The former names of the activities, which their icons and pictures still have.</summary>");
            WriteEnumeration(writer, "ContentSystemActivity", table.FormerActivityNames);
            writer.WriteClosingBrace();
        });

    private static void WriteActivityMappings(CurriculumTable table, CodeOutput output)
    {
        const string Type = "Client.TeacherPlatform.CurriculumToEngineActivityData";
        // Kinds without a code-safe name are in neither dictionary. One that has such a name must
        // also have a former name, which is written without a check and must be among
        // FormerActivityNames; otherwise the generated code would not compile.
        var named = table.ActivityKinds.Where(static kind => kind.CodeSafeName != null).ToArray();
        Write(Type, output, writer =>
        {
            writer.WriteUsingStatements(["System.Collections.Generic", "Client.Learning"]);
            writer.WriteLine($"namespace {CodeText.Namespace(Type)};");
            writer.WriteLine();
            writer.WriteLine("/// <summary>Maps activity names of the curriculum to the program's activities, and those to their former names.</summary>");
            writer.WriteLine("public static class CurriculumToEngineActivityData");
            writer.WriteOpeningBrace();
            writer.WriteLine("public static readonly IReadOnlyDictionary<string, EngineActivityType> CurrriculumCodeSafeActivityNameToEngineActivity"
                + " = new Dictionary<string, EngineActivityType>");
            writer.WriteOpeningBrace();
            // A kind Bubbles with the code-safe name "bubbles" and the former name Balloons gives
            // ["bubbles"] = EngineActivityType.Bubbles here, and leads from there to
            // ContentSystemActivity.Balloons in the second dictionary.
            foreach (var kind in named)
                writer.WriteLine($"[{CodeText.Literal(kind.CodeSafeName!)}] = EngineActivityType.{kind.Name},");
            writer.WriteClosingBrace(";");
            writer.WriteLine();
            writer.WriteLine("public static readonly IReadOnlyDictionary<EngineActivityType, ActivityMappings.ContentSystemActivity>"
                + " EngineActivityToContentSystemActivity"
                + " = new Dictionary<EngineActivityType, ActivityMappings.ContentSystemActivity>");
            writer.WriteOpeningBrace();
            foreach (var kind in named)
                writer.WriteLine($"[EngineActivityType.{kind.Name}] = ActivityMappings.ContentSystemActivity.{kind.FormerName},");
            writer.WriteClosingBrace(";");
            writer.WriteClosingBrace();
        });
    }

    /// <summary>
    /// The dictionary is private, so only another part of the partial class can use it. The name
    /// WrenfoldTopic is fixed here, while the enumeration of the topics takes its name from the
    /// table, so the two have to agree.
    /// </summary>
    private static void WriteTopicIds(IReadOnlyList<TopicRow> topics, CodeOutput output)
    {
        const string Type = "Client.Learning.ChunkGuidTopicParser";
        Write(Type, output, writer =>
        {
            writer.WriteUsingStatements(["System", "System.Collections.Generic", Data]);
            writer.WriteLine($"namespace {CodeText.Namespace(Type)};");
            writer.WriteLine();
            writer.WriteLine("public static partial class ChunkGuidTopicParser");
            writer.WriteOpeningBrace();
            writer.WriteLine("private static readonly Dictionary<WrenfoldTopic, Guid> ChunkIds = new()");
            writer.WriteOpeningBrace();
            // The text of the id is not checked here. Guid parses it when the generated class is
            // initialised, so a malformed id would fail only in the running program.
            foreach (var topic in topics)
                writer.WriteLine($"[WrenfoldTopic.{topic.Name}] = new({CodeText.Literal(topic.ChunkId)}),");
            writer.WriteClosingBrace(";");
            writer.WriteClosingBrace();
        });
    }

    /// <summary>
    /// Writes both the dictionary and the enumeration of its keys from the same rows, so each name
    /// has an entry. ActivityKind must be the name of a member of EngineActivityType.
    /// </summary>
    private static void WriteDataSources(IReadOnlyList<DataSourceRow> sources, CodeOutput output)
    {
        const string Type = "Client.Activities.ActivityDataSourceMapper";
        Write(Type, output, writer =>
        {
            writer.WriteUsingStatements(["System", "System.Collections.Generic", "Client.Learning"]);
            writer.WriteLine($"namespace {CodeText.Namespace(Type)};");
            writer.WriteLine();
            writer.WriteLine("public static partial class ActivityDataSourceMapper");
            writer.WriteOpeningBrace();
            writer.WriteLine("private static readonly Dictionary<Names, (EngineActivityType Activity, Guid Document)> Sources = new()");
            writer.WriteOpeningBrace();
            foreach (var source in sources)
                writer.WriteLine($"[Names.{source.Name}] = (EngineActivityType.{source.ActivityKind}, new({CodeText.Literal(source.DocumentId)})),");
            writer.WriteClosingBrace(";");
            writer.WriteLine();
            writer.WriteLine("/// <summary>The names of the documents that activity launchers in the world can refer to.</summary>");
            WriteEnumeration(writer, "Names", sources);
            writer.WriteClosingBrace();
        });
    }

    /// <summary>
    /// The namespace becomes the folder: Client.Learning.ChunkGuidTopicParser goes below
    /// Client/Learning. The list of needs is empty, but the output still registers the type, so
    /// that generators that run later can name it as needed.
    /// </summary>
    private static void Write(string type, CodeOutput output, Action<CodeFileWriter> write) =>
        output.Write(CodeText.Namespace(type).Replace('.', '/'), type, [], write);

    private sealed record CurriculumTable(
        EnumerationTypes EnumerationTypes, IReadOnlyList<DocumentRow> Documents, IReadOnlyList<PlainRow> PlainTypes,
        IReadOnlyList<EnumerationRow> Enumerations, IReadOnlyList<Member> DataSourceKinds, IReadOnlyList<TopicRow> Topics,
        IReadOnlyList<Member> StorybookSubLevels, IReadOnlyList<Member> PhonicsLevels, IReadOnlyList<ActivityRow> ActivityKinds,
        IReadOnlyList<Member> FormerActivityNames, IReadOnlyList<DataSourceRow> DataSources);

    private sealed record EnumerationTypes(
        string DataSourceKinds, string ActivityKinds, string Topics, string StorybookSubLevels, string PhonicsLevels);

    private sealed record DocumentRow(
        string Type, string Namespace, string SerialisationName, string? CollectionName, IReadOnlyList<string> Tags, string? TextForm,
        string Description, IReadOnlyList<PropertyRow> Members);

    private sealed record PlainRow(string Type, string? NestedIn, IReadOnlyList<PropertyRow> Members);

    /// <summary>
    /// Json must be given even if it equals Name, because null would count as a different name and
    /// could not be made a literal.
    /// </summary>
    private sealed record PropertyRow(
        string Name, string Json, string Type, int? Order, string? Default, bool Required, string? Description, bool Obsolete);

    private sealed record EnumerationRow(string Name, string? Namespace, string? Json, bool Flags, IReadOnlyList<Member> Members);

    /// <summary>
    /// Not sealed, because topics, activities and data sources extend it. Lists of those rows can
    /// therefore be passed to WriteEnumeration, which reads only these three values.
    /// </summary>
    private record Member(string Name, int Value, bool Obsolete);

    private sealed record TopicRow(string Name, int Value, bool Obsolete, string ChunkId) : Member(Name, Value, Obsolete);

    private sealed record ActivityRow(string Name, int Value, bool Obsolete, string? CodeSafeName, string? FormerName)
        : Member(Name, Value, Obsolete);

    private sealed record DataSourceRow(string Name, int Value, bool Obsolete, string DocumentId, string ActivityKind)
        : Member(Name, Value, Obsolete);
}
