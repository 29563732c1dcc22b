/*
 * Runs the language step on a small content folder with two English texts and one Spanish
 * translation, and compares the reported problems with the expected ones. Write fills the folder,
 * which is made anew for each case and deleted afterwards. Languages without a translation file
 * must cause only a warning on the error output, not a problem.
 */
using System.IO;
using System.Linq;
using Tests.Support;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests of the checks that the content builder applies to translated texts.</summary>
public sealed class LanguageStepTests : FlowTestBase
{
    private readonly string _folder = Directory.CreateTempSubdirectory("texts").FullName;

    public override void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    /// <summary>
    /// The first row expects no problems. A missing key has no line to point to, so its message
    /// lacks the "(1)" of the others. Keys are case-sensitive: "bye" is unknown although "Bye"
    /// exists.
    /// </summary>
    [Theory]
    [InlineData("""{ "Hello": "Hola, {0}", "Bye": "Adiós" }""")]
    [InlineData("""{ "Hello": "Hola, {0}" }""", "content/texts/Spanish.json: Bye: there is no text")]
    [InlineData("""{ "Hello": "Hola", "Bye": "Adiós" }""", "content/texts/Spanish.json(1): Hello: the text needs the placeholders of \"Hello, {0}\"")]
    [InlineData("""{ "Hello": "¡Hola, \"{0}\"!", "Bye": "n.º 1 #" }""",
        "content/texts/Spanish.json(1): Bye: the program would lose a part of the text: it can hold no \" and no #",
        "content/texts/Spanish.json(1): Hello: the program would lose a part of the text: it can hold no \" and no #")]
    [InlineData("""{ "Hello": "Hola, {0}", "Bye": "Adiós", "bye": "" }""", "content/texts/Spanish.json(1): bye: there is no such key")]
    public void LanguageStepReportsInvalidTranslations(string spanish, params string[] problems)
    {
        Write("tables/texts.json", """{ "texts": [ { "key": "Hello", "en": "Hello, {0}" }, { "key": "Bye", "en": "Bye" } ] }""");
        Write("texts/Spanish.json", spanish);
        using var warnings = new StringWriter();
        // Must be in place before the build, or the warnings would miss the writer.
        using var redirection = new RedirectedErrorOutput(warnings);
        var report = ContentBuild.Run(new ContentOptions
        {
            Sources = Path.Combine(_folder, "content"),
            Output = Path.Combine(_folder, "out"),
            Steps = [new LanguageStep()],
        });
        // Compares the order too: Bye comes before Hello, although the translation has them the
        // other way round.
        Assert.Equal(problems, report.Problems.Select(static problem => problem.ToString()));
        Assert.Contains("Chinese, Japanese, Vietnamese, Russian, Ukrainian, Korean, Thai yet", warnings.ToString());
    }

    private void Write(string file, string text)
    {
        var path = Path.Combine(_folder, "content", file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
