/*
 * Goes through the text line by line and keeps the song, the chosen part and the line number
 * between lines, so a reader serves for one text only. The "event" or "clip" line comes first, as
 * the song's beats are needed to read parts and rows. Lines with "part" declare parts, a part's
 * name alone chooses it, and the rows after that go into it. Once all lines are read, Read fills
 * in what parts take from each other.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Reads songs as people write them: a line for each instrument, a token for each beat.</summary>
/// <remarks>"_" holds, "-" rests, "|" ends a bar; a comma parts a beat, "+" joins notes, "~" is a blank within a sung word.</remarks>
public sealed partial class SongReader(string file, Func<string, bool> isSpeaker)
{
    private const string Moves = "moves";
    private const string StagePrefix = "stage:";

    private int _line;
    private Song? _song;
    /// <summary>
    /// Set by a line with only the part's name, not by its "part" line, so all parts can be
    /// declared before the first row.
    /// </summary>
    private SongPart? _part;

    public Song Read(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            _line++;
            // Null splits at white space of any kind, which also drops a carriage return at the
            // end of the line.
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            // A sharp note has the same sign, so only whole lines can be remarks.
            if (words.Length > 0 && !words[0].StartsWith('#'))
                ReadLine(words);
        }

        if (_song == null)
            throw Fault("there is no song in this file");
        // This waits for the last line so that a part can name a later one. It runs in song order
        // and takes what the other part holds at that moment, so a part that borrows itself must
        // come before those that borrow from it.
        foreach (var part in _song.Parts)
        {
            if (part.Moves.Count == 0 && (part.Like ?? part.With) is { } other)
                part.Moves = Find(other).Moves;
            // "like" shares the other part's list, sung rows included, in place of any rows of its
            // own; "with" builds a new list of the other's instruments and then its own rows.
            if (part.Like != null)
                part.Rows = Find(part.Like).Rows;
            else if (part.With != null)
                part.Rows = [.. Find(part.With).Rows.Where(static row => !row.IsSung), .. part.Rows];
        }

        return _song;
    }

    private void ReadLine(string[] words)
    {
        // This must come first, as the branches below read words[1], and a single word would
        // otherwise count as the name of a part.
        if (words is ["event" or "clip" or "part"])
        {
            throw Fault($"\"{words[0]}\" needs a name");
        }
        else if (words[0] is "event" or "clip")
        {
            _song = new Song { Path = words[1], IsClip = words[0] == "clip" };
            ReadSettings(words[2..]);
        }
        else if (_song == null)
        {
            throw Fault("a song begins with \"event PATH\" or \"clip PATH\"");
        }
        else if (words[0] == "part")
        {
            ReadPart(words);
        }
        else if (words.Length == 1)
        {
            _part = Find(words[0]);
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
                    _song!.Also.Add(Next(words, ref i));
                    break;
                case "tempo":
                    _song!.Tempo = Number(Next(words, ref i));
                    break;
                case "beats":
                    _song!.Beats = (int)Number(Next(words, ref i));
                    break;
                case "room":
                    _song!.Room = Number(Next(words, ref i));
                    break;
                default:
                    throw Fault($"a song has no \"{words[i]}\"");
            }
        }
    }

    /// <summary>part NAME bars 4 (or beats 2) mark NAME 1.1 then PART when PARAMETER = 0 like OTHER with OTHER</summary>
    private void ReadPart(string[] words)
    {
        var part = new SongPart { Name = words[1], Line = _line };
        for (var i = 2; i < words.Length; i++)
        {
            switch (words[i])
            {
                case "bars":
                    part.Bars = (int)Number(Next(words, ref i));
                    break;
                case "beats":
                    // Dividing as double keeps the fraction: "beats 6" in a song of 4 beats gives
                    // 1.5 bars.
                    part.Bars = (int)Number(Next(words, ref i)) / (double)_song!.Beats;
                    break;
                case "like":
                    part.Like = Next(words, ref i);
                    break;
                case "with":
                    part.With = Next(words, ref i);
                    break;
                case "mark":
                    part.Marks.Add((Next(words, ref i), Moment(Next(words, ref i))));
                    break;
                case "then":
                    part.Ways.Add(ReadWay(words, ref i));
                    break;
                default:
                    throw Fault($"a part has no \"{words[i]}\"");
            }
        }

        _song!.Parts.Add(part);
    }

    private (string Part, string? Parameter, float Value, bool Not) ReadWay(string[] words, ref int i)
    {
        var to = Next(words, ref i);
        // Only looks ahead: without "when", the next word is left for ReadPart, and the null
        // parameter makes the jump unconditional.
        if (i + 1 >= words.Length || words[i + 1] != "when")
            return (to, null, 0, false);
        i++;
        var parameter = Next(words, ref i).Replace('~', ' ');
        var sign = Next(words, ref i);
        if (sign is not ("=" or "!="))
            throw Fault("a condition is \"when PARAMETER = VALUE\" or \"!=\"");
        return (to, parameter, (float)Number(Next(words, ref i)), sign == "!=");
    }

    private void ReadRow(string[] words)
    {
        if (_part == null)
            throw Fault($"\"{words[0]}\" stands in no part");
        var name = words[0].Split('/');
        var tokens = new List<(double Beat, double Length, string Text)>();
        var beat = 0;
        foreach (var word in words[1..])
        {
            if (word == "|")
            {
                if (beat % _song!.Beats != 0)
                    throw Fault($"the bar before beat {beat} has a wrong number of beats");
                continue;
            }

            ReadBeat(word, beat++, tokens);
        }

        // Bars may be a fraction such as 5/3, so the product is rounded before it is compared with
        // a whole count.
        var expectedBeats = Math.Round(_part.Bars * _song!.Beats);
        if (beat != expectedBeats)
            throw Fault($"{beat} beats in place of {expectedBeats}");
        // Moves and stage rows must fill the part like any other, but stay out of Rows, so nobody
        // plays them.
        if (name[0] == Moves)
            _part.Moves = tokens;
        else if (name[0].StartsWith(StagePrefix, StringComparison.Ordinal))
            _part.Stage[name[0][StagePrefix.Length..]] = tokens;
        else
            _part.Rows.Add(new SongRow(name[0], name.Length > 1 ? Number(name[1]) : 0, isSpeaker(name[0]), tokens));
    }

    private static void ReadBeat(string word, int beat, List<(double Beat, double Length, string Text)> tokens)
    {
        var pieces = PartSign().Split(word);
        for (var i = 0; i < pieces.Length; i++)
        {
            var length = 1.0 / pieces.Length;
            // A hold also reaches back over the beat: "C4 _,E4" gives C4 a length of 1.5 and puts
            // E4 at 1.5 with 0.5. With no token before it, "_" is kept as a token.
            if (pieces[i] == "_" && tokens.Count > 0)
                tokens[^1] = tokens[^1] with { Length = tokens[^1].Length + length };
            else
                tokens.Add((beat + i * length, length, pieces[i]));
        }
    }

    private SongPart Find(string name) =>
        _song!.Parts.Find(part => part.Name == name) ?? throw Fault($"there is no part \"{name}\"");

    /// <summary>
    /// Moves the caller's index too, so its loop goes on behind the value.
    /// </summary>
    private string Next(string[] words, ref int i) => ++i < words.Length ? words[i] : throw Fault($"something is missing after \"{words[^1]}\"");

    /// <summary>Bar and beat from 1, with a point between them.</summary>
    private double Moment(string text)
    {
        // Split and not read as a decimal, so "1.10" is the tenth beat. In fours, "3.2" gives (3 -
        // 1) * 4 + 1 = 9, and "3" gives 8.
        var pieces = text.Split('.');
        return (Number(pieces[0]) - 1) * _song!.Beats + (pieces.Length > 1 ? Number(pieces[1]) - 1 : 0);
    }

    private double Number(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : throw Fault($"\"{text}\" is no number");

    /// <summary>"star,@C4" is a word with its comma.</summary>
    [GeneratedRegex(",(?!@)")]
    private static partial Regex PartSign();

    private ContentException Fault(string reason) => new(reason, file, _line);
}
