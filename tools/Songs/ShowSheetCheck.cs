/*
 * Validates one song sheet per run and throws at the first fault. Run reads the sheet and its
 * score, rejects marks on parameters, and then looks up each word by name in the client's enums
 * and animation tables, so those types decide what a sheet may contain. Hello songs go through two
 * more checks, of the interlude's length and of the order in which the columns are sung. The
 * methods share no state and return nothing: a check passes by not throwing.
 */
using System;
using System.Linq;
using Client.Activities.Songs;
using Client.Activities.Songs.Shows.Hello;
using Client.Activities.Songs.Shows.OldMac;
using Client.Activities.Songs.Timelines;
using Client.Animations.World.Physicals.Actors.Player.StudentHelloSongAnimController;
using Client.Animations.World.Physicals.Actors.Player.StudentOldMacSongAnimController;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.Songs_.Hello.Physicals;
using Client.Assets.Activities.Songs_.OldMacdonald.Physicals_;
using Client.Stories;
using Newtonsoft.Json.Linq;
using Tech.General;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using ParameterType = Client.Activities.Songs.Shows.Hello.HelloShowConst.ParameterType;

namespace WrenfoldTools.Songs;

/// <summary>Checks that the Hello and farm shows can stage every word of their sheets, and that the sections and sung words of their scores fit.</summary>
public sealed class ShowSheetCheck : IContentStep
{
    private const string MainKidClips = "animation/clips/Activities/Songs/Hello/Physicals/MainKidAnimation/MainKidContainerController.json";

    public string Name => "song-shows";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Checks;

    public string? JobOf(string file) => SongKeys.IsSheet(file) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = new SongSheet(context.File, context.ReadText(context.File));
        // Leaves before the score is read, so none of the checks below apply to a timeline song.
        if (sheet.IsTimelineSong)
            return;
        var score = sheet.ReadScore(SoundSources.Of(context));
        CheckMarkers(sheet, score);
        foreach (var list in sheet.Lists)
        {
            // The fault is reported at the word's own entry, or at that of the whole list if Find
            // returns null.
            foreach (var word in list.Words)
                CheckWord(sheet.Type, list.Entry.Find(word) ?? list.Entry, list.Parameter, word);
        }

        if (sheet.Type != SongType.Hello)
            return;
        CheckExits(sheet, score, context.ReadJson(MainKidClips));
        // Each song has its own columns, so each is compared with the one score they share.
        foreach (var song in sheet.Songs)
            CheckOrder(song, score);
    }

    private static void CheckMarkers(SongSheet sheet, Song score)
    {
        if (score.Parts.Find(static part => part.Markers.Exists(static marker => marker.Name is SongPlayer.ChosenParam or SongPlayer.IsOverParam)) is { } part)
            throw new ContentException("a show takes every mark for a section, so parameters must not be marked", sheet.ScoreFile, part.Line);
    }

    private static void CheckWord(SongType type, SheetEntry line, string parameter, string word)
    {
        // One word must be a member of three enums and also complete the name of an animator
        // state. A new animal therefore needs all four before a sheet can use it.
        if (type == SongType.OldMacdonald)
        {
            Require(line, word, typeof(Pictures), "picture");
            Require(line, word, typeof(AnimalHats), "hat");
            Require(line, word, typeof(AnimalBGs), "backdrop");
            RequireState(line, typeof(StudentOldMacSongAnimControllerAnimations), AnimalKid.AnimalAnimationNamePrefix + word);
        }
        else
        {
            CheckHelloWord(line, line.ParseWord<ParameterType>(parameter), word);
        }
    }

    private static void CheckHelloWord(SheetEntry line, ParameterType parameter, string word)
    {
        Require(line, word, HelloShowConst.BoardAssets[parameter.ToString()].Keys, "picture");
        // A name needs only a picture and a classmate. Returning here keeps it away from the
        // default case below, which would look for it among the action props.
        if (parameter == ParameterType.Name)
        {
            Require(line, word, typeof(ActorNames), "classmate");
            return;
        }

        var props = parameter switch
        {
            ParameterType.Age => typeof(AgeProps),
            ParameterType.Emotion => typeof(EmotionProps),
            ParameterType.Description => typeof(DescriptionProps),
            _ => typeof(ActionProps),
        };
        // This word needs no prop, but its picture was required above, and its animator state
        // still is below unless the parameter is Age.
        if (word != MainKid.Hungry)
            Require(line, word, props, "prop");
        // An age needs a picture and a prop, but no animator state.
        if (parameter != ParameterType.Age)
            RequireState(line, typeof(StudentHelloSongAnimControllerAnimations), MainKid.AnimationNamePrefix + word);
    }

    private static void Require(SheetEntry line, string word, Type keys, string what)
    {
        // The comparison is exact, so a word that differs from the enum's member only in its case
        // is a fault.
        if (!Enum.GetNames(keys).Contains(word))
            throw line.Fault($"there is no {what} \"{word}\"");
    }

    private static void RequireState(SheetEntry line, Type table, string state)
    {
        // Compares the Name of each animation in the table, not the name of the property that
        // holds it.
        if (!AssemblyUtil.GetStaticPropertiesOf<Client.Animation>(table).Values.Any(known => known.Name == state))
            throw line.Fault($"there is no animator state \"{state}\"");
    }

    /// <summary>Checks that the interlude is longer than the main kid's exit: the next verse may need that kid as one of the three at the windows.</summary>
    private static void CheckExits(SongSheet sheet, Song score, JObject clips)
    {
        // Max throws on an empty sequence of numbers, so at least one clip must have "Exit" in its
        // name.
        var longestExit = clips.Properties().Where(static clip => clip.Name.Contains("Exit")).Max(static clip => (double)clip.Value["seconds"]!);
        var interludes = score.Parts.Where(static part => part.Markers.Exists(static marker => marker.Name == "5.Interlude"));
        // Equal lengths fail too: with a longest exit of 2 s, an interlude of 2 s is rejected and
        // one of 2.1 s passes.
        if (interludes.FirstOrDefault(part => score.SecondsOf(part) <= longestExit) is { } part)
            throw new ContentException($"the interlude must be longer than the main kid's exit of {longestExit} s", sheet.ScoreFile, part.Line);
    }

    /// <summary>Checks that the main kid, who answers in the order of the columns, does so in the order in which the score sings.</summary>
    private static void CheckOrder(SongVariation song, Song score)
    {
        const string NameColumn = nameof(ParameterType.Name);
        if (!song.Parameters.Contains(NameColumn))
            throw song.Entry.Fault($"every Hello song needs the column \"{NameColumn}\"");
        var acted = song.Parameters.Where(static parameter => parameter != NameColumn).ToList();
        // Keeps the first occurrence of each choice and drops those that are not acted. With the
        // columns Name, Age and Emotion, a score that sings Age, Name, Age, Emotion gives Age,
        // Emotion and passes. If it sings Emotion first, or never sings Age, the lists differ and
        // the song is rejected.
        var sung = score.SungPhrases().Select(static sung => sung.Phrase.Choice).OfType<string>().Distinct().Where(acted.Contains).ToList();
        if (!acted.SequenceEqual(sung))
            throw song.Entry.Fault($"the columns have {string.Join(", ", acted)}, but the score sings {string.Join(", ", sung)}");
    }
}
