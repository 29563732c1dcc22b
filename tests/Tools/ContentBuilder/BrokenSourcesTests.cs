/*
 * Proves that the content build turns one broken source into exactly one problem, with the right
 * file, line and wording. Good holds sources that build without problems, and Faults holds single
 * replacements or additions with the message that each must cause. The test writes the good set
 * once, then for each fault writes the file, builds, compares and puts the good state back. All
 * builds share one content folder, so a fault left behind would spoil the cases after it. Outfit
 * and Words generate the longer sources, so that a case changes only the value it is about.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tests.Support;
using WrenfoldTools.Animators;
using WrenfoldTools.Content;
using WrenfoldTools.Lessons;
using WrenfoldTools.Models;
using Xunit;

namespace Tests.ContentBuilder;

/// <summary>Tests the problems that the content build reports for sources with one fault each.</summary>
public sealed class BrokenSourcesTests : FlowTestBase
{
    private const string Row = "{ \"key\": \"Play\", \"en\": \"Play {0}\", \"audience\": \"child\", \"args\": [ { \"index\": 0 } ] }";

    /// <summary>
    /// The common start of the asset names that Outfit writes. The fault with the hair "Spiky"
    /// repeats it in its expected message.
    /// </summary>
    private const string Hairs = "Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair01.";

    private const string TwelveWords = "cat dog cow pig duck horse sheep ball car banana tree star";

    /// <summary>
    /// The entries lean on each other, so a change to one can break another. The model Stone takes
    /// its colour from the palette, and its 36 triangles fit the 40 of "St*" but not the 5 of "*".
    /// The sound table needs the controller HenAC to play the clip LayEgg in its state Lay. A fault
    /// can therefore be reported in a file it does not touch: with "St*" at 20, the problem names
    /// the model. The fault with the malformed budget line sets "*" to 90, so that Stone still fits
    /// and only the malformed line is reported.
    /// </summary>
    private static readonly Dictionary<string, string> Good = new()
    {
        ["tables/texts.json"] = $"{{ \"texts\": [ {Row} ] }}",
        ["texts/Spanish.json"] = "{ \"Play\": \"<b>Jugar</b> {0}\" }",
        ["CREDITS.md"] = "| What | Licence |\n|---|---|\n| Font Round Hand, © Ann | `fonts/licences/RoundHand.txt` |\n",
        ["fonts/RoundHand-Bold.ttf"] = "",
        ["fonts/licences/RoundHand.txt"] = "Free",
        ["rules/budgets.tsv"] = "# The most triangles.\nSt*\t40\n*\t5\n",
        ["models/Scenery.palette.json"] = "{ \"colours\": { \"stone\": \"#EFD6A6\" } }",
        ["models/Stone.model.json"] =
            "{ \"parts\": { \"Stone\": { \"colour\": \"stone\", \"grid\": 0.05, \"triangles\": 36, \"shapes\": [ [\"ball\", [0, 0.2, 0], 0.2] ] } } }",
        ["tables/asset-keys.json"] = """
            { "enumerations": [ { "type": "Client.Assets.Poems", "folder": "Poems", "complete": true,
                "members": [ { "member": "RedHen", "assetType": "textAsset" } ] } ],
              "scenes": [], "paths": [] }
            """,
        ["assets/Poems/Red Hen.txt"] = "Once there was a hen.",
        ["tables/animators.json"] = """
            { "actorAnimations": { "states": [], "parameters": [] }, "requiredByUse": { "controllers": [], "states": [], "events": [] },
              "tables": [ { "type": "HenACAnimations", "namespace": "Client.Animations.Hen.HenAC", "controller": "HenAC", "layers": [], "parameters": [],
                "states": [ { "name": "Lay" } ] } ] }
            """,
        ["tables/animation-events.json"] = """
            { "effectTables": [], "soundTables": [ { "class": "HenFMODEventDict", "model": "the hen", "animators": ["HenACAnimations"],
                "clipsWithoutState": ["LayEgg"], "rows": [ { "clip": "LayEgg", "event": "plop" } ] } ] }
            """,
        ["animation/rigs/Hen.json"] = "{ \"joints\": { \"head\": \"head\" } }",
        ["animation/controllers/Hen/HenAC.json"] = "{ \"layers\": [ { \"states\": { \"Lay\": { \"clip\": \"LayEgg\" } } } ] }",
        ["assets/Common/Data/OutfitsGameData.json"] = Outfit("Spike", 0),
        ["speech/words.dic"] = "BATHTIME\tB AE TH T AY M\n",
        ["words.tsv"] = Words(TwelveWords),
    };

    /// <summary>Files that replace or join the good ones, each with the problems that the build then reports.</summary>
    private static readonly (string File, string Text, string Problem)[] Faults =
    [
        ("tables/texts.json", $"{{ \"texts\": [ {Row},\n{Row} ] }}", "tables/texts.json(2): Play: the key occurs twice"),
        ("texts/Spanish.json", "{\n\"Play\": \"Jugar\" }", "texts/Spanish.json(2): Play: the text needs the placeholders of \"Play {0}\""),
        ("texts/Spanish.json", "{ \"Play\": \"<i>Jugar</i> {0}\" }", "texts/Spanish.json(1): Play: the tag <i> is not allowed"),
        ("texts/Spanish.json", "{ \"Play\": \"Jugar\\n{0}\" }", "texts/Spanish.json(1): Play: a line break is written as \\\\n"),
        (
            "texts/Spanish.json",
            "{ \"Play\": \"Jugar #{0}\" }",
            "texts/Spanish.json(1): Play: the program would lose a part of the text: it can hold no \" and no #"),
        ("texts/Spanish.json", "{}", "texts/Spanish.json: Play: there is no text"),
        ("texts/Spanish.json", "{ \"Play\": \"Jugar {0}\", \"play\": \"\" }", "texts/Spanish.json(1): play: there is no such key"),
        ("fonts/Scrawl-Bold.ttf", "", "fonts/Scrawl-Bold.ttf: CREDITS.md does not say who made this, and under which licence"),
        ("CREDITS.md", "| Font Round Hand, © Ann | `fonts/licences/Hand.txt` |\n", "CREDITS.md(1): fonts/licences/Hand.txt: there is no such licence"),
        (
            "models/Face.model.json",
            """
            { "rig": "Hen", "parts": { "Head": { "colour": "stone", "grid": 0.05, "triangles": 5, "shapes": [ ["ball", "head", [0, 0.2, 0], 0.2] ] } },
              "mouth": { "on": "Head" } }
            """,
            "models/Face.model.json(2): mouth: the rig Hen has no joint \"mouth\""),
        ("rules/budgets.tsv", "St*\t20\n", "models/Stone.model.json: 36 triangles are too many: rules/budgets.tsv allows 20"),
        ("rules/budgets.tsv", "St* 40\n*\t90\n", "rules/budgets.tsv(1): a line is a pattern, a tab and a number of triangles"),
        (
            "assets/Poems/Red-Hen.txt",
            "Again?",
            "tables/asset-keys.json: Client.Assets.Poems.RedHen: these files have the same key: Poems/Red Hen, Poems/Red-Hen"),
        (
            "assets/Poems/Hen.template.json",
            "{ \"name\": \"Hen\", \"children\": [ { \"name\": \"Beak\",\n\"components\": [ { \"type\": \"StorkFMODEventDict\" } ] } ] }",
            "assets/Poems/Hen.template.json(2): Beak: the root of the template must have the StorkFMODEventDict: it is read only there"),
        (
            "assets/Poems/Hen.template.json",
            "{ \"name\": \"Hen\",\n\"components\": [ { \"type\": \"StorkFMODEventDict\" } } }",
            "assets/Poems/Hen.template.json(2): components: JsonToken EndObject is not valid for closing JsonType Array. "
            + "Path 'components', line 2, position 50."),
        (
            "animation/controllers/Hen/HenAC.json",
            "{}",
            "tables/animation-events.json(2): HenFMODEventDict: no controller of the hen plays the clip \"LayEgg\" with the event \"plop\""),
        (
            "assets/Common/Data/OutfitsGameData.json",
            "{\n\"outfits\": [ ] \"deals\": [ ] }",
            "assets/Common/Data/OutfitsGameData.json(2): outfits: After parsing a value an unexpected character was encountered: \". "
            + "Path 'outfits', line 2, position 15."),
        (
            "animation/clips/Hen/HenAC.json",
            "{\n\"LayEgg\": { \"seconds\": 1, \"keys\": [ [0, \"Fly\"] ] } }",
            "animation/clips/Hen/HenAC.json(2): LayEgg: \"LayEgg\" has poses, but no rig"),
        (
            "assets/Common/Data/OutfitsGameData.json",
            Outfit("Spiky", 0),
            $"assets/Common/Data/OutfitsGameData.json(1): Spike: Invalid Asset ({Hairs}Spiky) doesn't exist, but it is expected!"),
        (
            "assets/Common/Data/OutfitsGameData.json",
            Outfit("Spike", 40000),
            "assets/Common/Data/OutfitsGameData.json(1): Spike: The cost does not fit into 16 bits."),
        (
            "assets/Common/Data/OutfitsGameData.json",
            "{ \"outfit\": [ ] }",
            "assets/Common/Data/OutfitsGameData.json: outfits: there is no outfit, and the program does not start without one"),
        (
            "assets/Common/Data/OutfitsGameData.json",
            "{ \"outfits\": [\n{ \"Cost\": \"ten\" } ] }",
            "assets/Common/Data/OutfitsGameData.json(2): outfits[0]: Could not convert string to integer: ten. Path 'outfits[0].Cost', line 2, position 15."),
        ("words.tsv", Words(TwelveWords + " moon", "Look at the moon."),
            "words.tsv(13): Intro\t*\tmoon\t\tNoun\tWhat's this?\tLook at the moon.: "
            + "a line has level, core, word, american, kind, question and a whole sentence with one \"_\""),
        ("words.tsv", Words(TwelveWords + " moon", ""),
            "words.tsv(13): Intro\t*\tmoon\t\tNoun\tWhat's this?\t: "
            + "a line has level, core, word, american, kind, question and a whole sentence with one \"_\""),
        ("words.tsv", Words(TwelveWords + " ox"),
            "words.tsv(13): ox: the word is too short to be heard, and belongs to lessons only"),
        ("words.tsv", Words(TwelveWords + " egg", "It's a very very very big and round _."),
            "words.tsv(13): egg: the word is less than a quarter of its sentence, and a right answer would count as wrong"),
        ("words.tsv", Words(TwelveWords + " wuggle-pot"),
            "words.tsv(13): wuggle-pot: nobody could say it: speech/words.dic does not tell how WUGGLEPOT sounds"),
        (
            "words.tsv",
            Words(TwelveWords, "I see a _."),
            "words.tsv: Intro: the art class needs 12 words that a sentence like \"It's a cat.\" presents, and here are 11"),
    ];

    /// <summary>
    /// The good build and all faulty builds use this one folder, including its output, so later
    /// builds can take the results of unchanged sources from the store.
    /// </summary>
    private readonly ContentFolder _content;

    public BrokenSourcesTests() => _content = Own(new ContentFolder());

    [Fact]
    public void ContentBuildReportsEachFaultWithItsFileItsPlaceAndTheReason()
    {
        // The whole good set must be there before the first fault, because a fault replaces or
        // adds one file only.
        foreach (var (file, text) in Good)
            _content.Write(file, text);
        // This makes the cases meaningful: as the good set has no problems, whatever a later build
        // reports comes from the fault just written.
        Assert.Empty(Build());

        // All cases run before the assertion, so that one failure does not hide the others.
        var differences = new List<string>();
        // Each round starts from the good set, because the round before has cleaned up. The order
        // of the cases does not matter, and several can replace the same file.
        foreach (var (file, text, problem) in Faults)
        {
            // This replaces the whole file, not a part of it, and creates folders that the good
            // set lacks, such as animation/clips/Hen.
            _content.Write(file, text);
            // Joining the problems makes the comparison strict: no problem gives an empty text and
            // a second one adds a line, and neither equals the expected message.
            var reported = string.Join('\n', Build());
            // Reported paths start with "content/", which the table of faults leaves out.
            if (reported != "content/" + problem)
                differences.Add($"Expected: content/{problem}\nReported: {reported}");
            // A replaced file gets its good text back, and an added one, such as
            // fonts/Scrawl-Bold.ttf, is deleted. Otherwise the next build would report this fault,
            // too.
            if (Good.TryGetValue(file, out var good))
                _content.Write(file, good);
            else
                File.Delete(Path.Combine(_content.Sources, file));
        }

        Assert.Empty(differences);
    }

    /// <summary>
    /// In the raw part, single braces are JSON and double braces insert values. The type stays
    /// "Spike" whatever the hair is, so the message about the hair "Spiky" still names Spike. A
    /// cost of 40000 is reported because it exceeds 32767, the largest signed 16-bit number. The
    /// JSON is a single line, hence the "(1)" in the messages.
    /// </summary>
    private static string Outfit(string hair, int cost) =>
        $$"""{ "outfits": [ { "Category": "Hair", "Type": "Spike", "Suit": "Both", "Cost": {{cost}}, "Asset": "{{Hairs}}{{hair}}", """
        + "\"Param1\": null, \"Param2\": null } ] }";

    /// <summary>
    /// Writes one line for each word, so a word's position is its line number. Only the last word
    /// gets the given sentence, which lets a fault spoil one line and leave the rest good.
    /// </summary>
    private static string Words(string words, string lastSentence = "It's a _.")
    {
        var all = words.Split(' ');
        // The seven columns are level, core, word, american, kind, question and sentence, with
        // american left empty. For thirteen words the index runs from 0 to 12, and the line with
        // index 12 takes lastSentence.
        return string.Concat(all.Select((word, i) => $"Intro\t*\t{word}\t\tNoun\tWhat's this?\t{(i == all.Length - 1 ? lastSentence : "It's a _.")}\n"));
    }

    private IEnumerable<string> Build()
    {
        // All steps run for each case, not just the one that a fault is aimed at. New sources in
        // Good must therefore satisfy every step listed here, and a fault must not upset a second
        // one.
        var report = _content.Build(
            new LanguageStep(), new CreditCheck(), new ModelStep(), new PaletteStep(), new BudgetCheck(), new AssetStep(), new MappingStep(), new WordCheck(),
            new AnimatorPlanStep(), new AnimatorStep(), new AnimatorCheckStep(), new AnimationTableCheckStep(), new OutfitCheckStep());
        // The build has finished by now, and only the conversion to text waits until the caller
        // reads the sequence.
        return report.Problems.Select(static problem => problem.ToString());
    }
}
