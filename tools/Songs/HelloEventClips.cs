using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Songs;
using Client.Activities.Songs.Shows.Hello;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Writes the three clips whose animation events pace the Hello show, from the rows "stage:CLIP" of its score.</summary>
internal static class HelloEventClips
{
    public const string Controller = "Activities/Songs/Hello/EventAnimation/HelloEventController";

    /// <summary>The time from the end event of a verse's clip to the next marker. The show must already wait for the marker when it comes.</summary>
    private const double EndLeadSeconds = 0.5;

    /// <summary>The time in which the last chord rings out.</summary>
    private const double RingSeconds = 1.5;

    private const string VerseMarker = "3.Vocals";

    /// <param name="clips">The planned clips of the controller, of which three are replaced.</param>
    public static void WriteInto(JObject clips, SoundSources sources)
    {
        if (SongSheet.ReadAll(sources).Find(static sheet => sheet.Type == SongType.Hello) is not { } sheet)
            return;
        var score = sheet.ReadScore(sources);
        var vocals = PartWithCues(sheet, score, "Vocals");
        var verse = PartWithCues(sheet, score, "Verse");
        var outro = PartWithCues(sheet, score, "Outro");
        var closingBar = FindClosingBar(sheet, score, verse);
        clips["Vocals"] = Clip(Cues(score, vocals, "Vocals", 0), HelloShowConst.EventKeyVocalsEnd, score.SecondsOf(vocals) - EndLeadSeconds);
        clips["Verse"] = Clip(Cues(score, verse, "Verse", 0), HelloShowConst.EventKeyVerseEnd, score.SecondsOf(verse) - EndLeadSeconds);
        // The outro's clip can start as early as the last verse's end event, so its first cue leaves time for the rest of the
        // verse and for the closing bar.
        var outroStart = EndLeadSeconds + score.SecondsOf(closingBar);
        clips["Outro"] = Clip(Cues(score, outro, "Outro", outroStart), HelloShowConst.EventKeyOutroEnd, outroStart + score.SecondsOf(outro) + RingSeconds);
    }

    private static SongPart PartWithCues(SongSheet sheet, Song score, string clip) =>
        score.Parts.Find(part => part.StageRows.ContainsKey(clip)) ?? throw new ContentException($"no part has a row \"stage:{clip}\"", sheet.ScoreFile, 1);

    /// <summary>Finds the part after the last verse, which begins with the same marker, and checks that all verses are equally long.</summary>
    private static SongPart FindClosingBar(SongSheet sheet, Song score, SongPart verse)
    {
        var parts = score.Parts.FindAll(static part => part.Markers.Contains(new SongMarker(VerseMarker, 0)));
        if (parts.Count < 2 || parts[^1].Rows.Exists(static row => row.IsSung))
            throw new ContentException($"the verses must be followed by a closing bar with the mark \"{VerseMarker}\"", sheet.ScoreFile, verse.Line);
        if (parts[..^1].Find(part => part.Bars != verse.Bars) is { } odd)
            throw new ContentException($"\"{odd.Name}\" must be as long as \"{verse.Name}\": one clip paces both", sheet.ScoreFile, odd.Line);
        return parts[^1];
    }

    private static IEnumerable<JArray> Cues(Song score, SongPart part, string clip, double start) => part.StageRows[clip]
        .Where(static cue => !cue.IsRest)
        .Select(cue => new JArray(Math.Round(start + cue.Beat * score.BeatSeconds, 3), cue.Text));

    private static JObject Clip(IEnumerable<JArray> cues, string endEvent, double endSeconds) => new()
    {
        ["seconds"] = Math.Round(endSeconds + EndLeadSeconds, 3),
        ["events"] = new JArray(cues.Append(new JArray(Math.Round(endSeconds, 3), endEvent))),
    };
}
