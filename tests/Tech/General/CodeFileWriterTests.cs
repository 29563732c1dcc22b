/*
 * Checks CodeFileWriter, which generates C# text and can list the new file in a project, and
 * VSProjectUtility, which edits that list. The tests of the text go through Write, which produces
 * the same small file each time, so that its lines, first byte and timestamp can be compared. The
 * project tests only construct writers, because the constructor already adds the file to the
 * project. All files lie in a temporary folder that belongs to one test.
 */
using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Xml.Linq;
using EditorStuff;
using Tech.Engine;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.General;

public sealed class CodeFileWriterTests : FlowTestBase
{
    /// <summary>
    /// Reflection joins the names of nested types with a plus sign, so the expected text with dots
    /// shows that the writer produces a valid C# name.
    /// </summary>
    private enum Kind
    {
        Soft,
    }

    private readonly string _folder;

    public CodeFileWriterTests() => _folder = Own(new TemporaryFolder()).Path;

    [Fact]
    public void CodeFileWriterWritesFieldsBracesAndConditionalCode()
    {
        // The folder "deep" does not exist yet, so the writer has to create it.
        var file = Path.Combine(_folder, "deep", "Ball.cs");
        Write(file);
        var rule = new string('/', 75);
        // A field ends in a comma unless another ending is given, as the empty one for Kind.
        // 1234567890f is cut to seven digits and becomes 1.234568E+09f. The #if and #endif lines
        // are not indented, but the field between them is.
        string[] expected =
        [
            rule, "// Generated Code - Ball.cs", rule, "using System;", "", "new Ball", "{", "\tName = \"ball\",",
            "\tRadius = 1.5f,", "\tFar = 1.234568E+09f,", "\tKind = Tests.General.CodeFileWriterTests.Kind.Soft",
            "#if FAST", "\tSpeed = -3,", "#endif", "\tRound = true,", "};",
        ];
        Assert.Equal(expected, File.ReadAllLines(file));
    }

    [Fact]
    public void CodeFileWriterWritesNoByteOrderMark()
    {
        var file = Path.Combine(_folder, "Ball.cs");
        Write(file);
        // The UTF-8 byte order mark begins with 0xEF, whereas this file has to begin with the
        // slash of its header.
        Assert.NotEqual(0xEF, File.ReadAllBytes(file)[0]);
    }

    [Fact]
    public void CodeFileWriterLeavesAnUnchangedFileAloneInEveryCulture()
    {
        var file = Path.Combine(_folder, "Ball.cs");
        Write(file);
        var longAgo = new DateTime(2001, 2, 3, 4, 5, 6, DateTimeKind.Utc);
        // An old timestamp makes a rewrite visible, since writing would set it to the present.
        File.SetLastWriteTimeUtc(file, longAgo);
        // German uses a decimal comma, so numbers formatted by the current culture would turn 1.5f
        // into 1,5f and cause a rewrite.
        CultureInfo.CurrentCulture = new CultureInfo("de-DE");
        Write(file);
        Assert.Equal(longAgo, File.GetLastWriteTimeUtc(file));
    }

    [Fact]
    public void CodeFileWriterWritesVectorsAndTransformsAsConstructors()
    {
        var file = Path.Combine(_folder, "Place.cs");
        var writer = new CodeFileWriter(file, writeHeaderText: false);
        writer.WriteField("Place", new Vector3(1, 0.5f, -2));
        // A transform made from a position alone is written with the identity rotation and a scale
        // of one. The given ";" replaces the usual comma.
        writer.WriteField("Pose", new GeTransform(new Vector3(1.23456789f, 0, 0)), ";");
        writer.Close();
        var lines = File.ReadAllLines(file);
        Assert.Equal("Place = new Vector3(1f, 0.5f, -2f),", lines[0]);
        Assert.Equal("Pose = new GeTransform( new Vector3(1.234568f, 0f, 0f), new Quaternion(0f, 0f, 0f, 1f), new Vector3(1f, 1f, 1f) );", lines[1]);
    }

    [Fact]
    public void VSProjectUtilityAddsAndRemovesFilesOfAProjectThatListsItsSources()
    {
        var project = Path.Combine(_folder, "Game", "Game.csproj");
        Directory.CreateDirectory(Path.GetDirectoryName(project)!);
        // The XML namespace must not hide the entries, and BigBall.cs must not be mistaken for
        // Ball.cs, although its name ends the same way.
        File.WriteAllText(project, """
            <Project xmlns="urn:p"><ItemGroup><Compile Include="Old\BigBall.cs" /></ItemGroup><ItemGroup><None /></ItemGroup></Project>
            """);
        var inside = Path.Combine(_folder, "Game", "Old", "Ball.cs");
        var outside = Path.Combine(_folder, "Assets", "Maps", "Map.cs");
        _ = new CodeFileWriter(inside, project);
        // A second writer for the same path must not add a second entry.
        _ = new CodeFileWriter(inside, project);
        _ = new CodeFileWriter(outside, project);
        // Entries are relative to the folder of the project and use backslashes. The file outside
        // that folder also gets a link that says where the project shows it.
        Assert.Equal(["Old\\BigBall.cs", "Old\\Ball.cs", "..\\Assets\\Maps\\Map.cs"], Includes());
        Assert.Contains("<Link>Maps\\Map.cs</Link>", File.ReadAllText(project));

        VSProjectUtility.RemoveCodeFileFromProject(project, inside);
        VSProjectUtility.RemoveCodeFileFromProject(project, outside);
        Assert.Equal(["Old\\BigBall.cs"], Includes());

        // Elements are found by their Include attribute, whatever their name or namespace; OfType
        // drops the nulls of those without one.
        string[] Includes() => XDocument.Load(project).Descendants()
            .Select(static element => element.Attribute("Include")?.Value).OfType<string>().ToArray();
    }

    /// <summary>
    /// The first project has no Compile item and the second only a wildcard, so neither lists
    /// single files and the text must stay identical.
    /// </summary>
    [Theory]
    [InlineData("<Project><ItemGroup><PackageReference Include=\"a\" /></ItemGroup></Project>")]
    [InlineData("<Project><ItemGroup><Compile Include=\"Tech/**/*.cs\" /></ItemGroup></Project>")]
    public void CodeFileWriterLeavesAProjectWithoutListedSourcesAlone(string text)
    {
        var project = Path.Combine(_folder, "Game.csproj");
        File.WriteAllText(project, text);
        _ = new CodeFileWriter(Path.Combine(_folder, "Ball.cs"), project);
        Assert.Equal(text, File.ReadAllText(project));
    }

    [Fact]
    public void VSProjectUtilityReportsAMissingProject()
    {
        VSProjectUtility.IncludeCodeFileInProject("no/such.csproj", "Ball.cs");
        Assert.Equal(["Project does not exist at path: no/such.csproj"], TakeErrors());
    }

    private static void Write(string file)
    {
        var writer = new CodeFileWriter(file);
        writer.WriteUsingStatements(["System"]);
        writer.WriteLine("new Ball");
        writer.WriteOpeningBrace();
        writer.WriteField("Name", "ball");
        writer.WriteField("Radius", 1.5f);
        writer.WriteField("Far", 1234567890f);
        writer.WriteField("Kind", Kind.Soft, "", fullyQualified: true);
        writer.StartIfDef("FAST");
        writer.WriteField("Speed", -3);
        writer.EndIfDef();
        writer.WriteField("Round", true);
        writer.WriteClosingBrace(";");
        writer.Close();
    }
}
