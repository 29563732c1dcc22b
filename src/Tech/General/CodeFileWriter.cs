using System;
using System.Globalization;
using System.IO;
using System.Text;

namespace Tech.General;

/// <summary>Writes a file of generated source code, but only if its content has changed.</summary>
public sealed class CodeFileWriter
{
    private static readonly string Rule = new('/', 75);

    private readonly StringBuilder _text = new();
    private readonly string _outputFilename;
    private int _indentCount;

    public CodeFileWriter(string saveFilename, bool writeHeaderText = true)
    {
        _outputFilename = saveFilename;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(saveFilename))!);
        if (writeHeaderText)
            WriteHeaderText();
    }

    /// <summary>Creates a writer, and adds its file to a project that lists its sources one by one. Not used at present.</summary>
    public CodeFileWriter(string saveFilename, string projectPath, bool writeHeaderText = true)
        : this(saveFilename, writeHeaderText) => VSProjectUtility.IncludeCodeFileInProject(projectPath, saveFilename);

    public void WriteHeaderText()
    {
        WriteLine(Rule);
        WriteLine("// Generated Code - ", Path.GetFileName(_outputFilename));
        WriteLine(Rule);
    }

    public void WriteLine(string line = "", string extra = "") =>
        _text.Append('\t', _indentCount).Append(line).AppendLine(extra);

    public void WriteUsingStatements(string[] namespaces)
    {
        foreach (var name in namespaces)
            WriteLine($"using {name};");
        WriteLine();
    }

    public void IncreaseIndent() => _indentCount++;

    public void DecreaseIndent() => _indentCount--;

    public void WriteOpeningBrace()
    {
        WriteLine("{");
        IncreaseIndent();
    }

    public void WriteClosingBrace(string extra = "")
    {
        DecreaseIndent();
        WriteLine("}", extra);
    }

    /// <summary>Writes a text between quotes. The caller must escape it.</summary>
    public void WriteField(string fieldName, string value, string extra = ",") =>
        WriteLine($"{fieldName} = \"{value}\"", extra);

    public void WriteField(string fieldName, bool value, string extra = ",") =>
        WriteLine($"{fieldName} = {(value ? "true" : "false")}", extra);

    /// <summary>Writes a number, rounded to seven significant digits.</summary>
    public void WriteField(string fieldName, float value, string extra = ",") =>
        WriteLine($"{fieldName} = {value.ToString("G7", CultureInfo.InvariantCulture)}f", extra);

    public void WriteField(string fieldName, long value, string extra = ",") =>
        WriteLine($"{fieldName} = {value.ToString(CultureInfo.InvariantCulture)}", extra);

    /// <summary>Not used at present.</summary>
    public void WriteField(string fieldName, int value, string extra = ",") =>
        WriteField(fieldName, (long)value, extra);

    public void WriteField(string fieldName, Enum enumValue, string extra = ",", bool fullyQualified = false)
    {
        var type = enumValue.GetType();
        var typeName = (fullyQualified ? type.FullName! : type.Name).Replace('+', '.');
        WriteLine($"{fieldName} = {typeName}.{enumValue}", extra);
    }

    /// <summary>Not used at present.</summary>
    public void StartIfDef(string condition) => _text.Append("#if ").AppendLine(condition);

    /// <summary>Not used at present.</summary>
    public void EndIfDef() => _text.AppendLine("#endif");

    /// <summary>Writes the file only if its content has changed, so that its timestamp reflects real changes.</summary>
    public void Close()
    {
        var text = _text.ToString();
        if (!File.Exists(_outputFilename) || File.ReadAllText(_outputFilename) != text)
            File.WriteAllText(_outputFilename, text);
    }
}
