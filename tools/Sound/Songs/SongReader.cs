using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Reads a score in the format that <c>content/sounds/README.md</c> describes.</summary>
/// <param name="file">The name of the score's file, for error messages.</param>
/// <param name="isSpeaker">Returns whether a name is that of a speaker, whose rows are sung.</param>
public sealed partial class SongReader(string file, Func<string, bool> isSpeaker)
{
    private const string PosesRow = "moves";
    private const string StageRowPrefix = "stage:";

    private int _line;
    private Song? _song;
    private SongPart? _part;

    public static Song ReadFile(string file, SoundSources sources) =>
        new SongReader(file, new SpeakerCatalog(sources).Contains).Read(sources.ReadRequired(file));

    public Song Read(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            _line++;
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            // Sharp notes contain the sign for comments, so a comment must be a line of its own.
            if (words.Length > 0 && !words[0].StartsWith('#'))
                ReadLine(words);
        }

        if (_song == null)
            throw Fault("there is no song in this file");
        // A part with the instruments of another one can itself be repeated, so the parts that repeat another one come last.
        foreach (var part in _song.Parts.OrderBy(static part => part.RepeatedPart != null))
            CopyRows(part);
        return _song;
    }

    /// <summary>Copies the rows that a part takes over from another one.</summary>
    private void CopyRows(SongPart part)
    {
        if ((part.RepeatedPart ?? part.AccompanimentPart) is not { } name)
            return;
        // Faults are reported at the line that names the other part.
        _line = part.Line;
        if (part.RepeatedPart != null && (part.AccompanimentPart != null || part.Rows.Count > 0))
            throw Fault($"\"{part.Name}\" repeats \"{name}\", so it cannot have music of its own");
        var other = FindPart(name);
        if (other.RepeatedPart != null || (part.RepeatedPart == null && other.AccompanimentPart != null))
            throw Fault($"\"{name}\" takes over its own music from another part: name that one");
        if (part.Poses.Count == 0)
            part.Poses = other.Poses;
        part.Rows = part.RepeatedPart != null ? other.Rows : [.. other.Rows.Where(static row => !row.IsSung), .. part.Rows];
    }

    private void ReadLine(string[] words)
    {
        if (words is ["event" or "clip" or "part"])
        {
            throw Fault($"\"{words[0]}\" needs a name");
        }
        else if (words[0] is "event" or "clip")
        {
            if (_song != null)
                throw Fault("a file has only one song");
            _song = new Song { Path = words[1], IsClip = words[0] == "clip", File = file };
            ReadSettings(words[2..]);
        }
        else if (_song == null)
        {
            throw Fault("a song begins with \"event PATH\" or \"clip PATH\"");
        }
        else if (words[0] == "part")
        {
            DeclarePart(words);
        }
        else if (words.Length == 1)
        {
            _part = FindPart(words[0]);
        }
        else
        {
            ReadRow(words);
        }
    }

    private void ReadSettings(string[] words)
    {
        for (var i = 0; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "also":
                    _song!.OtherPaths.Add(Next(words, ref i));
                    break;
                case "tempo":
                    _song!.Tempo = ParseNumber(Next(words, ref i));
                    break;
                case "beats":
                    _song!.BeatsPerBar = (int)ParseNumber(Next(words, ref i));
                    break;
                case "room":
                    _song!.Reverb = ParseNumber(Next(words, ref i));
                    break;
                default:
                    throw Fault($"a song has no \"{words[i]}\"");
            }
        }
    }

    /// <summary>Reads a line such as "part NAME bars 4 mark NAME 1.1 then PART when PARAMETER = 0", perhaps with "like OTHER" or "with OTHER".</summary>
    private void DeclarePart(string[] words)
    {
        if (_song!.Parts.Exists(part => part.Name == words[1]))
            throw Fault($"there is another part \"{words[1]}\"");
        var part = new SongPart { Name = words[1], Line = _line };
        for (var i = 2; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "bars":
                    part.Bars = (int)ParseNumber(Next(words, ref i));
                    break;
                case "beats":
                    part.Bars = (int)ParseNumber(Next(words, ref i)) / (double)_song!.BeatsPerBar;
                    break;
                case "like":
                    part.RepeatedPart = Next(words, ref i);
                    break;
                case "with":
                    part.AccompanimentPart = Next(words, ref i);
                    break;
                case "mark":
                    var marker = Next(words, ref i);
                    part.Markers.Add(new SongMarker(marker, ParseBeat(Next(words, ref i))));
                    break;
                case "then":
                    part.Jumps.Add(ReadJump(words, ref i));
                    break;
                default:
                    throw Fault($"a part has no \"{words[i]}\"");
            }
        }

        _song!.Parts.Add(part);
    }

    private SongJump ReadJump(string[] words, ref int i)
    {
        var target = Next(words, ref i);
        if (i + 1 >= words.Length || words[i + 1] != "when")
            return new SongJump(target);
        i++;
        var parameter = Next(words, ref i).Replace('~', ' ');
        var comparison = Next(words, ref i);
        if (comparison is not ("=" or "!="))
            throw Fault("a condition is \"when PARAMETER = VALUE\" or \"!=\"");
        return new SongJump(target, parameter, (float)ParseNumber(Next(words, ref i)), IsNegated: comparison == "!=");
    }

    /// <summary>Reads the row of an instrument, a speaker, the poses or the stage: "NAME/DECIBELS TOKEN TOKEN | TOKEN TOKEN".</summary>
    private void ReadRow(string[] words)
    {
        if (_part == null)
            throw Fault($"\"{words[0]}\" stands in no part");
        var nameAndVolume = words[0].Split('/');
        var name = nameAndVolume[0];
        var tokens = ReadTokens(words[1..], _part);
        if (name == PosesRow)
            _part.Poses = tokens;
        else if (name.StartsWith(StageRowPrefix, StringComparison.Ordinal))
            _part.StageRows[name[StageRowPrefix.Length..]] = tokens;
        else
            _part.Rows.Add(new SongRow(name, nameAndVolume.Length > 1 ? ParseNumber(nameAndVolume[1]) : 0, isSpeaker(name), tokens));
    }

    private List<SongToken> ReadTokens(string[] words, SongPart part)
    {
        var tokens = new List<SongToken>();
        var beat = 0;
        foreach (var word in words)
        {
            if (word != "|")
            {
                ReadBeat(word, beat, tokens);
                beat++;
            }
            else if (beat % _song!.BeatsPerBar != 0)
            {
                throw Fault($"the bar that ends with beat {beat} of the part has a wrong number of beats");
            }
        }

        var expectedBeats = Math.Round(_song!.BeatsOf(part));
        return beat == expectedBeats ? tokens : throw Fault($"{beat} beats in place of {expectedBeats}");
    }

    /// <summary>Reads the tokens of one beat, which commas subdivide. "_" lengthens the token before it.</summary>
    private static void ReadBeat(string word, int beat, List<SongToken> tokens)
    {
        var pieces = Subdivision().Split(word);
        var length = 1.0 / pieces.Length;
        for (var i = 0; i < pieces.Length; i++)
        {
            if (pieces[i] == "_" && tokens.Count > 0)
                tokens[^1] = tokens[^1] with { Length = tokens[^1].Length + length };
            else
                tokens.Add(new SongToken(beat + i * length, length, pieces[i]));
        }
    }

    private SongPart FindPart(string name) =>
        _song!.Parts.Find(part => part.Name == name) ?? throw Fault($"there is no part \"{name}\"");

    /// <summary>Moves on to the next word of a line.</summary>
    private string Next(string[] words, ref int i)
    {
        i++;
        return i < words.Length ? words[i] : throw Fault($"something is missing after \"{words[^1]}\"");
    }

    /// <summary>Converts "BAR.BEAT", which count from 1, to the beat of the part, which counts from 0.</summary>
    private double ParseBeat(string text)
    {
        var pieces = text.Split('.');
        return (ParseNumber(pieces[0]) - 1) * _song!.BeatsPerBar + (pieces.Length > 1 ? ParseNumber(pieces[1]) - 1 : 0);
    }

    private double ParseNumber(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Fault($"\"{text}\" is no number");

    private ContentException Fault(string reason) => new(reason, file, _line);

    /// <summary>A comma that subdivides a beat. The one in "star,@C4" belongs to the word.</summary>
    [GeneratedRegex(",(?!@)")]
    private static partial Regex Subdivision();
}
