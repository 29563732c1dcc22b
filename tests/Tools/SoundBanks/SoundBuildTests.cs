/*
 * Runs the sound builder on sources held in memory and checks the events, banks, songs and dances
 * it makes, and the faults it reports for bad input. A test edits the file table first and then
 * creates a build, which reads the table; some faults are thrown at that moment and others when an
 * event is built. To check how an event plays, a test renders its bank and looks at the markers or
 * the loudness. The builds of one test share a cache folder.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using GameEngine;
using Tech.ASS;
using Tests.Support;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.SoundBanks;

/// <summary>Tests the events, banks, songs and dances that the sound builder makes from a few small sources.</summary>
public sealed class SoundBuildTests : FlowTestBase
{
    /// <summary>
    /// A beat lasts 0.25 s and a bar of four beats 1 s, so mark 1.3 of the outro falls 0.5 s into
    /// it. Tests replace pieces of this text and expect faults at its line numbers, so their data
    /// must follow a change here.
    /// </summary>
    private const string Song = """
        event bgm/Song tempo 240
        part choose bars 1 mark Interaction 1.1 then choose when Chosen = 0
        part outro  bars 1 mark 4.Outro 1.3

        choose
        wood C4 - E4 _

        outro
        wood C4 _ _ -
        """;

    /// <summary>A song of one rest and three notes, at one beat a second.</summary>
    private const string Rhyme = "clip Rhyme tempo 60\npart all bars 1\n\nall\nnarrator - Lit-@C4 tle@G4 star!@E4";

    private readonly string _cache;

    /// <summary>
    /// The source files by name. The effects 100 to 800 are named after their length in
    /// milliseconds, so the length of a rendered event tells which sound was chosen. The keys of
    /// vo/Answer follow the order of pick: 1,0,1 means Right 1, Mine 0 and Gender 1.
    /// </summary>
    private readonly Dictionary<string, string> _files = new()
    {
        ["tables/audio.json"] = """
            {
              "banks": [{ "key": "World" }],
              "enumerations": [{ "type": "Keys", "members": ["a", "b", "c", "d", "e"] }],
              "extraEventClasses": [],
              "parameterClasses": [
                { "path": "event:/vo/Answer", "parameters": [
                  { "key": "Right", "min": 0, "max": 1, "default": 0 }, { "key": "Mine", "min": 0, "max": 1, "default": 0 },
                  { "key": "Gender", "min": 0, "max": 1, "default": 0 }] },
                { "path": "event:/bgm/Song", "parameters": [{ "key": "Chosen", "min": 0, "max": 1, "default": 0 }] }],
              "markerEnumerations": [{ "path": "event:/bgm/Song", "members": [{ "raw": "Interaction" }, { "raw": "4.Outro" }] }],
              "variants": [],
              "events": [
                { "path": "event:/vo/Answer", "keys": ["Keys.a"], "banks": ["World"], "group": "voice", "playback": "oneShot", "space": "2D" },
                { "path": "event:/vo/SameAnswer", "keys": ["Keys.b"], "banks": ["World"], "group": "voice", "playback": "oneShot", "space": "2D" },
                { "path": "event:/bgm/Song", "keys": ["Keys.c"], "banks": ["World"], "group": "music", "playback": "steered", "space": "2D" },
                { "path": "event:/sfx/World/WindmillTicket", "keys": ["Keys.d"], "banks": ["World"], "group": "effects", "playback": "loop" },
                { "path": "event:/sfx/World/Cow_reaction", "keys": ["Keys.e"], "banks": ["World"], "group": "effects" }]
            }
            """,
        ["sounds/events/World.json"] = """
            {
              "vo/Answer": { "pick": ["Right", "Mine", "Gender"], "sounds": {
                "0,0,0": "100", "0,0,1": "200", "0,1,0": "300", "0,1,1": "400", "1,0,0": "500", "1,0,1": "600", "1,1,0": "700", "1,1,1": "800" } }
            }
            """,
        ["sounds/effects.json"] =
            "{" + string.Join(',', Enumerable.Range(1, 8).Select(static i => $"\"{i}00\": {{ \"noise\": [300, 3000], \"ms\": {i}00 }}")) + "}",
        ["sounds/instruments.json"] = """{ "wood": { "partials": [[1, 1, 0.2]], "knock": 0.5 } }""",
        ["sounds/mix.json"] = """{ "loudness": { "voice": -18, "song": -18, "effects": -22, "music": -28, "ambience": -34 }, "rules": {} }""",
        ["sounds/cast.json"] = """{ "narrator": {} }""",
        ["sounds/rules.txt"] = "100 wind tick win swer # parts of words do not count\n200 windmill\n300 cow",
        ["sounds/songs/Song.song"] = Song,
    };

    public SoundBuildTests() => _cache = Own(new TemporaryFolder()).Path;

    /// <summary>
    /// Looks names up in the table at the time of the read. A missing text gives null, no binary
    /// file is found, and a folder holds the names that start with its path and a slash.
    /// </summary>
    private SoundSources Sources =>
        new(_files.GetValueOrDefault, static _ => null, folder => [.. _files.Keys.Where(file => file.StartsWith(folder + "/", StringComparison.Ordinal))]);

    [Fact]
    public void SoundEventChoosesItsSoundBySeveralParameters()
    {
        var build = CreateBuild();
        // The three bits of i are the three parameters. For i = 5 they are 1, 0 and 1, which picks
        // 600, so the event ends at (5 + 1) * 0.1 = 0.6 s. The tolerance is less than half the
        // step between two sounds, so a neighbour cannot pass.
        for (var i = 0; i < 8; i++)
        {
            var renderer = Render("vo/Answer", build);
            renderer.At(0, instance =>
            {
                instance.SetParameterByName("Right", i >> 2);
                instance.SetParameterByName("Mine", (i >> 1) & 1);
                instance.SetParameterByName("Gender", i & 1);
            });
            var end = renderer.Render(build.Find("vo/Answer").Event.Id, 2).Markers.Single();
            Assert.Equal((i + 1) * 0.1, end.Seconds, 0.04);
        }
    }

    /// <summary>
    /// The recording is encoded at -18, while effects are mixed at -22. The bank must hold the same
    /// Ogg bytes, so the missing 4 dB have to come from playback and not from encoding the sound
    /// again.
    /// </summary>
    [Fact]
    public void EventPlaysARecordingAsItIsAtTheLoudnessOfTheEvent()
    {
        WriteEvents("""{ "sfx/World/Cow_reaction": { "sound": "narrator: Moo!" } }""");
        var tone = Enumerable.Range(0, Recording.Frequency).Select(static frame => 0.3f * MathF.Sin(frame * 0.3f));
        var clip = AudioClip.Create("", [.. tone], 1, Recording.Frequency);
        var recording = RecordingEncoder.Encode(clip, "Moo!", -18, source: "");
        // The file name follows from the speaker and the text, so this utterance must match the
        // sound in the definition above. Other names give null.
        var file = RecordingStore.FileOf(new Utterance("narrator", "Moo!"));
        var build = new SoundBuild(Sources with { ReadBytes = name => name == file ? recording.ToFile() : null }, _cache);

        var bank = build.BuildEvent(build.Find("sfx/World/Cow_reaction"));

        Assert.Equal(recording.Ogg.ToArray(), BankFile.Read(bank).Sounds.Single().Bytes.ToArray());
        var rendered = Render("sfx/World/Cow_reaction", build).Render(build.Find("sfx/World/Cow_reaction").Event.Id, 2).Clip;
        Assert.Equal(-22, LoudnessMeter.Measure(rendered.Data, rendered.Channels, rendered.Frequency), 1.0);
    }

    /// <summary>
    /// WindmillTicket contains the letters of wind, win and tick, and SameAnswer those of swer,
    /// which are words of the rule for 100. Matching by letters would therefore give both of them a
    /// wrong sound.
    /// </summary>
    [Fact]
    public void SoundRulesCompareWholeWords()
    {
        var build = CreateBuild();
        Assert.StartsWith("200 ", SoundOf("sfx/World/WindmillTicket"));
        Assert.StartsWith("300 ", SoundOf("sfx/World/Cow_reaction"));
        Assert.True(build.Find("vo/SameAnswer").LacksSound);

        string SoundOf(string path) => build.Find(path).Parts.Single().Cues.Single().Choices.Single().Sound;
    }

    /// <summary>
    /// The first part lasts 1 s and repeats while Chosen is 0. The change at 1.5 s comes in its
    /// second round, which still plays to its end at 2 s. The outro then has its mark at 2 + 0.5 =
    /// 2.5 s and ends at 3 s.
    /// </summary>
    [Fact]
    public void SongRepeatsItsPartUntilTheParameterChanges()
    {
        var build = CreateBuild();
        var renderer = Render("bgm/Song", build);
        renderer.At(1.5, static instance => instance.SetParameterByName("Chosen", 1));
        var markers = renderer.Render(build.Find("bgm/Song").Event.Id, 10).Markers;
        Assert.Equal(["Interaction", "Interaction", "4.Outro", "end"], markers.Select(static marker => marker.Text));
        Assert.Equal([0, 1, 2.5, 3], markers.Select(static marker => Math.Round(marker.Seconds, 3)));
    }

    /// <summary>
    /// The faults are a bar with three beats instead of four, a part without its number of bars, a
    /// missing mark and an empty head. The missing mark, which audio.json lists for the song,
    /// belongs to no line and gives 0.
    /// </summary>
    [Theory]
    [InlineData("wood C4 - E4 _", "wood C4 - E4", 6)]
    [InlineData("part outro  bars 1", "part outro  bars", 3)]
    [InlineData("mark 4.Outro 1.3", "", 0)]
    [InlineData("event bgm/Song tempo 240", "event", 1)]
    public void SoundBuildNamesTheLineOfAFaultInASong(string right, string wrong, int line)
    {
        _files["sounds/songs/Song.song"] = Song.Replace(right, wrong);
        Assert.Equal(line, Assert.Throws<ContentException>(CreateBuild).Line);
    }

    /// <summary>
    /// Both heads claim bgm/Song, the second one through "also". Neither has a tempo or parts, yet
    /// the clash must be what is reported.
    /// </summary>
    [Theory]
    [InlineData("event bgm/Song")]
    [InlineData("event Other also bgm/Song")]
    public void SoundBuildNamesBothScoresOfOneEvent(string head)
    {
        _files["sounds/songs/Zebra.song"] = head;
        var fault = Assert.Throws<ContentException>(CreateBuild);
        Assert.Equal(("sounds/songs/Zebra.song", "sounds/songs/Song.song is also the score of bgm/Song"), (fault.File, fault.Message));
    }

    /// <summary>
    /// A wrong note or parameter does not stop the creation of the build, which stands outside the
    /// assertion. It is thrown when the event is built.
    /// </summary>
    [Theory]
    [InlineData("wood C4 - E4 _", "wood C4 - X4 _")]
    [InlineData("when Chosen = 0", "when Chosne = 0")]
    public void SoundBuildNamesTheScoreWithAWrongNoteOrParameter(string right, string wrong)
    {
        _files["sounds/songs/Song.song"] = Song.Replace(right, wrong);
        var build = CreateBuild();
        Assert.Equal("sounds/songs/Song.song", Assert.Throws<ContentException>(() => build.BuildEvent(build.Find("bgm/Song"))).File);
    }

    /// <summary>
    /// An event's own db replaces the inherited one instead of adding to it: -5 against -2 makes a
    /// difference of -3, while adding would make it -5.
    /// </summary>
    [Fact]
    public void SoundEventInheritsWhatItDoesNotDefine()
    {
        WriteEvents("""{ "vo/Answer": { "sound": "300", "db": -2 }, "vo/SameAnswer": { "like": "vo/Answer", "db": -5 } }""");
        var build = CreateBuild();
        Assert.Equal(build.Find("vo/Answer").Loudness - 3, build.Find("vo/SameAnswer").Loudness);
        Assert.Equal("300", build.Find("vo/SameAnswer").Parts.Single().Cues.Single().Choices.Single().Sound);
    }

    /// <summary>
    /// The windmill has no definition in World.json and gets its sound from the rules. Emptying
    /// them takes the sound away, and a new build is needed to read the change.
    /// </summary>
    [Fact]
    public void SoundCheckReportsALoopWithoutASound()
    {
        Assert.Equal(0, new SoundCheck(CreateBuild()).Run("WindmillTicket"));
        _files["sounds/rules.txt"] = "";
        Assert.Equal(1, new SoundCheck(CreateBuild()).Run("WindmillTicket"));
    }

    /// <summary>
    /// The first beat is a rest, so the first word starts 1 s plus the lead into the clip.
    /// Measuring the silence for 0.9 s stays clear of that start.
    /// </summary>
    [Fact]
    public void SongClipIsSilentUntilItsFirstWord()
    {
        _files["sounds/songs/Rhyme.song"] = Rhyme;
        var build = CreateBuild();
        var clip = AudioClip.Decode(build.BuildClip(build.Songs.Find("Rhyme")!));
        Assert.True(PeakOf(0, 0.9) < -60, "Somebody sings during a rest.");
        Assert.True(PeakOf(1 + SungPhrase.LeadSeconds, 0.5) > -20, "Nobody sings the first word.");

        double PeakOf(double start, double seconds) =>
            LoudnessMeter.Peak(clip.Data.Slice((int)(start * clip.Frequency) * clip.Channels, (int)(seconds * clip.Frequency) * clip.Channels));
    }

    [Fact]
    public void SongInstrumentsAreSofterOnlyInBarsInWhichSomebodySings()
    {
        // At tempo 240 a bar lasts 1 s. The word fills the second bar, and the bars around it
        // serve as the comparison.
        _files["sounds/songs/Rhyme.song"] = """
            clip Rhyme tempo 240
            part all bars 3

            all
            wood     C4 C4 C4 C4 | C4 C4 C4 C4 | C4 C4 C4 C4
            narrator - - - -     | Star@C4 _ _ _ | - - - -
            """;
        // A silent recording of the word leaves the instruments alone.
        var silence = RecordingEncoder.Encode(AudioClip.Create("", new float[Recording.Frequency], 1, Recording.Frequency), "Star", -18, source: "").ToFile();
        // Any file name gets these bytes, so the test need not know under which name the sung word
        // is looked up.
        var build = new SoundBuild(Sources with { ReadBytes = _ => silence }, _cache);
        var clip = AudioClip.Decode(build.BuildClip(build.Songs.Find("Rhyme")!));
        Assert.Equal(-6, LoudnessOf(1) - LoudnessOf(0), 1.5);
        Assert.Equal(0, LoudnessOf(2) - LoudnessOf(0), 1.5);

        // The last quarter of a bar leads over to the next one.
        double LoudnessOf(double bar) => LoudnessMeter.Measure(
            clip.Data.Slice((int)((bar + SungPhrase.LeadSeconds) * clip.Frequency) * clip.Channels, (int)(0.75 * clip.Frequency) * clip.Channels),
            clip.Channels,
            clip.Frequency);
    }

    [Fact]
    public void KaraokeHighlightsSongWordsOnTheirNotes()
    {
        _files["sounds/songs/Rhyme.song"] = Rhyme;
        // The durations are hundredths of a second. The empty part covers the lead of 0.25 s and
        // the rest of 1 s, which makes 125. The notes of "Lit-" and "tle" join to 200, and "star!"
        // has one note.
        var line = AssDocument.Parse(KaraokeStep.WriteSubtitles(CreateBuild().Songs.Find("Rhyme")!)).Events.Single();
        Assert.Equal(["", "Little ", "star!"], line.TextParts.Select(static part => part.A));
        Assert.Equal([125, 200, 100], line.TextParts.Select(static part => part.B));
    }

    [Fact]
    public void SongMouthsMoveOnlyWhileSomebodySings()
    {
        _files["sounds/songs/Rhyme.song"] = Rhyme;
        _files[PronunciationTable.File] = "";
        // With the lead of 0.25 s the notes last from 1.25 to 4.25 s. The mouth may start to move
        // up to a quarter of a second early, but must be back at frame 0 exactly when the last
        // note ends.
        var mouth = SongMouthCurves.Write(Sources).Single()["Curve"]!["steps"]!.Select(static step => (Time: (double)step[0]!, Frame: (int)step[1]!)).ToArray();
        Assert.Equal((0, 0), mouth[0]);
        Assert.InRange(mouth[1].Time, 1, 1.26);
        Assert.Equal((4.25, 0), mouth[^1]);
    }

    [Fact]
    public void SongDanceFollowsTheMovesAndPartsOfItsSong()
    {
        _files["sounds/songs/Rhyme.song"] = """
            clip Rhymes/Rhyme tempo 60
            part one bars 1
            part two bars 1 with one

            one
            moves    ArmsUp _ _ -
            narrator Star@C4 _ _ _

            two
            narrator Moon@C4 _ _ _
            """;
        var dance = SongDanceClips.Write(Sources)["Rhyme"]!;
        Assert.Equal(8.25, (double)dance["seconds"]!);
        // After the lead of 0.25 s the move is held for three beats, to 3.25 s. A pose is repeated
        // 0.35 s before the next one, which leaves that time for the change. Part two borrows the
        // moves of part one, so the same keys return 4 s later.
        Assert.Equal(
            ["0.25 ArmsUp", "2.9 ArmsUp", "3.25 Stand", "3.9 Stand", "4.25 ArmsUp", "6.9 ArmsUp", "7.25 Stand", "7.9 Stand", "8.25 Stand"],
            dance["keys"]!.Select(static key => string.Create(CultureInfo.InvariantCulture, $"{(double)key[0]!} {key[1]}")));
    }

    /// <summary>
    /// The first part is cut from 0.8 to 0.2 s and the second adds 0.1 s, so the end comes at 0.3 s
    /// instead of 0.9 s.
    /// </summary>
    [Fact]
    public void SoundPartWithADurationEndsBeforeItsSound()
    {
        WriteEvents("""{ "sfx/World/Cow_reaction": { "parts": [{ "sound": "800", "seconds": 0.2 }, { "sound": "100" }] } }""");
        var build = CreateBuild();
        var end = Render("sfx/World/Cow_reaction", build).Render(build.Find("sfx/World/Cow_reaction").Event.Id, 2).Markers.Single();
        Assert.Equal(0.3, end.Seconds, 0.04);
    }

    [Theory]
    [InlineData("""{ "sounds": { "0": "300", "1": "500" } }""", "pick")]
    [InlineData("""{ "parts": [{ "sound": "300", "again": "Right" }] }""", "Parameter = 1")]
    public void SoundBuildSaysWhatTheDefinitionOfAnEventLacks(string definition, string missing)
    {
        WriteEvents($$"""{ "vo/Answer": {{definition}} }""");
        Assert.Contains(missing, Assert.Throws<ContentException>(CreateBuild).Message);
    }

    [Fact]
    public void SoundBuildNamesTheEventWhoseEffectDoesNotExist()
    {
        WriteEvents("{\n\"sfx/World/Cow_reaction\": { \"sound\": \"mooo +2\" } }");
        var build = CreateBuild();
        var fault = Assert.Throws<ContentException>(() => build.BuildEvent(build.Find("sfx/World/Cow_reaction")));
        Assert.Equal(("sounds/events/World.json", 2, "sfx/World/Cow_reaction"), (fault.File, fault.Line, fault.Place));
    }

    [Theory]
    [InlineData("SameAnswer\tHere {he|she} is!")] // The event cannot choose between a boy and a girl.
    [InlineData("SaemAnswer\tHere it is!")]
    public void SoundBuildRefusesALineOfTheTutorThatItsEventCannotPlay(string row)
    {
        _files["sounds/lines/tutor.en.tsv"] = $"# Lines\n{row}";
        var fault = Assert.Throws<ContentException>(CreateBuild);
        Assert.Equal(("sounds/lines/tutor.en.tsv", 2), (fault.File, fault.Line));
    }

    [Fact]
    public void SoundBankStoresASharedSoundOnce()
    {
        WriteEvents("""
            { "vo/Answer": { "sound": "300" }, "vo/SameAnswer": { "sound": "500" }, "sfx/World/Cow_reaction": { "sound": "500", "bus": "voice" } }
            """);
        var bank = BankFile.Read(CreateBuild().BuildBank("World"));
        var answers = bank.Events
            .Where(static sound => sound.Bus == BusKind.Voice)
            .Select(static sound => sound.Parts.Single().Cues.Single().Choices.Single().Sound)
            .ToArray();
        Assert.Equal(3, answers.Length);
        Assert.Equal(2, answers.Distinct().Count());
        // In a bank, a cue refers to its sound by index, so three events with two distinct indexes
        // share an entry. The lengths show that the shared one is 500.
        Assert.Equal([0.3, 0.5, 0.5], answers.Select(answer => Math.Round((double)bank.Sounds[answer].Frames / BankFile.Frequency, 1)).Order());
    }

    [Fact]
    public void SongIsRenderedAgainWhenAnInstrumentChanges()
    {
        // Both renderings use the same cache folder, so a cache that ignored the instruments would
        // return the old song the second time.
        var before = CreateBuild().BuildEvent(CreateBuild().Find("bgm/Song"));
        _files["sounds/instruments.json"] = """{ "wood": { "partials": [[2, 1, 0.2]], "knock": 0.5 } }""";
        Assert.NotEqual(before, CreateBuild().BuildEvent(CreateBuild().Find("bgm/Song")));
    }

    [Fact]
    public void SoundBankIsTheSameWithAndWithoutACache()
    {
        var first = CreateBuild().BuildBank("World");
        // If nothing were stored, the comparisons below would say nothing about the cache.
        Assert.NotEmpty(Directory.GetFiles(_cache, "*", SearchOption.AllDirectories));
        Assert.Equal(first, CreateBuild().BuildBank("World"));
        Directory.Delete(_cache, recursive: true);
        Assert.Equal(first, CreateBuild().BuildBank("World"));
    }

    [Fact]
    public void ReverbIsAsLoudAtTheBeginningOfASoundAsLater()
    {
        Assert.Equal(ReverbPeakOfClickAt(1), ReverbPeakOfClickAt(0), 0.0001f);

        // Takes the peak of what follows a click of one frame. Skipping (start + 1) * 2 samples,
        // two for each frame up to and including the click, keeps the click itself out of the
        // measurement.
        static float ReverbPeakOfClickAt(double seconds)
        {
            var buffer = new AudioBuffer(channels: 2, seconds: 2);
            var start = AudioBuffer.FramesIn(seconds);
            buffer.Mix([1], start);
            buffer.AddReverb(level: 1, decaySeconds: 0.5f);
            return Amplitude.Peak(buffer.Samples[((start + 1) * 2)..]);
        }
    }

    /// <summary>
    /// A sine of 1 kHz at -23 dB in both channels measures -23. A single channel has half the
    /// energy, which is 3 dB less.
    /// </summary>
    [Theory]
    [InlineData(2, -23)]
    [InlineData(1, -26)]
    public void LoudnessOfAReferenceToneMatchesTheStandard(int channels, double expected)
    {
        var tone = new float[BankFile.Frequency * channels * 2];
        // The integer division turns a sample index into a frame, so both channels get the same
        // value: i = 6 and i = 7 are both frame 3.
        for (var i = 0; i < tone.Length; i++)
            tone[i] = (float)(Amplitude.FromDecibels(-23) * Math.Sin(i / channels * Math.Tau * 1000 / BankFile.Frequency));
        Assert.Equal(expected, LoudnessMeter.Measure(tone, channels, BankFile.Frequency), 0.1);
    }

    private static SoundRenderer Render(string path, SoundBuild build) => new([build.BuildEvent(build.Find(path))]);

    /// <summary>
    /// Replaces the whole file, so events not named in the text lose their definitions. Call it
    /// before creating the build, which reads them.
    /// </summary>
    private void WriteEvents(string events) => _files["sounds/events/World.json"] = events;

    private SoundBuild CreateBuild() => new(Sources, _cache);
}
