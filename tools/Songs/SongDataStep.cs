/*
 * Turns the sheets of all song families into three text assets: the chunks that hold songs and
 * word lists, a comma-separated table of the songs, and one of the parameter words. Run first
 * holds each sheet's lists against the parameters of its music, then checks each song, and only
 * then writes; a failed check throws at the sheet entry concerned. Both song outputs number the
 * songs from 1 by their place in the same list, so an ID in the chunks equals the "Row" in the
 * table.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Client.Activities.Songs.Legacy.Data;
using Client.Assets.Activities.Songs_;
using GameEngine;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Checks the song sheets, and writes the song data, a table of all songs, and a table of the words of the timeline songs' parameters.</summary>
public sealed class SongDataStep : IContentStep
{
    /// <summary>The name of the one baked scene of each timeline family.</summary>
    internal const string Variant = "Variant1";

    private const int Verses = 4;
    private const int LearningLevel = 3;
    /// <summary>
    /// ChunkOf builds property names from the parameter's place, so raising this needs matching
    /// ParamN and ItemN_M properties in the chunk's row.
    /// </summary>
    private const int MaxParameters = 3;

    /// <summary>All parameters share one type, so that the words of an item together name one thing on the stage.</summary>
    private const string ParameterType = "Item";

    public string Name => "song-data";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Assets;

    /// <summary>
    /// All sheets share the folder as their job, because the numbering of songs runs across all
    /// families.
    /// </summary>
    public string? JobOf(string file) => SongKeys.IsSheet(file) ? SongKeys.SheetFolder : null;

    public void Run(ContentContext context)
    {
        var sources = SoundSources.Of(context);
        var sheets = SongSheet.ReadAll(sources);
        var audio = new AudioTable(sources);
        foreach (var sheet in sheets)
            CheckLists(sheet, audio.ParametersOf(sheet.ReadScore(sources).Path));
        var songs = sheets.SelectMany(static sheet => sheet.Songs).ToList();
        songs.ForEach(CheckSong);

        context.Add("Activities/Songs/SongsData", nameof(TextAsset), WriteChunks(songs));
        context.Add("Activities/Songs_New/Data/SongsData", nameof(TextAsset), WriteSheet(SongRows(songs)));
        context.Add("Activities/Songs_New/Data/FMODParameterData", nameof(TextAsset), WriteSheet(ParameterRows(sheets)));
    }

    /// <summary>A word as the comma-separated sheets hold it; their cells cannot contain commas.</summary>
    internal static string CellOf(string word) => word.Replace(",", "");

    /// <summary>
    /// The lists include those that SongSheet gathered from the items, so words that no "list" line
    /// spells out are counted too.
    /// </summary>
    private static void CheckLists(SongSheet sheet, IReadOnlyList<SoundParameter> parameters)
    {
        foreach (var list in sheet.Lists)
        {
            // The cast to a nullable number keeps a missing parameter (null, which throws) apart
            // from one whose maximum is 0.
            var maximum = parameters.Where(parameter => parameter.Name == list.Parameter).Select(static parameter => (float?)parameter.Maximum).FirstOrDefault()
                ?? throw list.Entry.Fault($"the music has no parameter \"{list.Parameter}\"");
            // Words count from 1, as in ParameterRows: a maximum of 8 admits eight words, and a
            // ninth throws.
            if (list.Words.Count > maximum)
                throw list.Entry.Fault($"\"{list.Parameter}\" has {list.Words.Count} words, but the music's parameter ends at {maximum}");
        }
    }

    /// <summary>
    /// Must pass before the writers run: they rely on the number of parameters, and the picture
    /// check below reads the first word of each item.
    /// </summary>
    private static void CheckSong(SongVariation song)
    {
        if (!Enum.TryParse<SongStyleSelection>(song.Key, ignoreCase: true, out _))
            throw song.Entry.Fault($"family and name give \"{song.Key}\", which is no member of {nameof(SongStyleSelection)}");
        if (song.Parameters.Count is 0 or > MaxParameters)
            throw song.Entry.Fault($"a song has one to {MaxParameters} parameters");

        var pictures = new HashSet<string>();
        foreach (var item in song.Items)
        {
            // Timeline songs compare the resolved picture, so two different words for one picture
            // clash. Other songs compare the first word as written. A random first word is refused
            // in both, since it names no fixed picture.
            var picture = song.Sheet.IsTimelineSong ? item.Picture.ToString() : item.Words[0].Word;
            if (SongItem.IsRandom(item.Words[0].Word) || !pictures.Add(picture))
                throw item.Entry.Fault("a board needs six different pictures");
        }
    }

    private static byte[] WriteChunks(List<SongVariation> songs)
    {
        // Songs of one show share one entry, taken from the sheet of the first such song; without
        // DistinctBy, the second song of a show would be a duplicate key and throw.
        var parameters = songs.DistinctBy(static song => song.Show).ToDictionary(
            static song => song.Show,
            static song => song.Sheet.Lists.ToDictionary(static list => list.Parameter, static list => list.Words.ToList()));
        using var stream = new MemoryStream();
        Data.Save(stream, [.. songs.Select(ChunkOf)], parameters);
        return stream.ToArray();
    }

    private static LegacySongSerializableChunk ChunkOf(SongVariation song, int index)
    {
        var row = new LegacySongSerializableChunk.Data { ID = index + 1, Guid = song.Id.ToString(), Name = song.Name, Song = song.Show };
        // The second parameter's word for slot 0 goes to Param2 and Item2_1. A random selector is
        // replaced by the one general mark, so its own text does not reach the chunk.
        foreach (var (place, parameter) in song.Parameters.Index())
        {
            Set($"Param{place + 1}", parameter);
            foreach (var item in song.Items)
                Set($"Item{place + 1}_{item.Slot + 1}", SongItem.IsRandom(item[parameter]!) ? LegacySongSerializableChunk.RandomItem : item[parameter]!);
        }

        return LegacySongSerializableChunk.Create(row);

        // Finds the property by its name at run time, so renaming one in the row class still
        // compiles but fails here with a null reference.
        void Set(string property, string text) => row.GetType().GetProperty(property)!.SetValue(row, text);
    }

    private static IEnumerable<IEnumerable<string>> SongRows(List<SongVariation> songs)
    {
        yield return ["Row", "Song ID", "Name", "Song", "Variant", "Verses", "Learning level", "Parameters"];
        foreach (var (index, song) in songs.Index())
        {
            // Only timeline songs get parameter cells, so rows differ in length. With six items a
            // parameter takes 8 cells: a song with two has 7 + 16 = 23.
            var parameters = song.Sheet.IsTimelineSong ? song.Parameters.SelectMany(parameter => ParameterCells(song, parameter)) : [];
            yield return [$"{index + 1}", $"{song.Id}", song.Name, $"{song.Sheet.Type}", Variant, $"{Verses}", $"{LearningLevel}", .. parameters];
        }
    }

    /// <summary>
    /// Only the first parameter's cells carry the picture, as "word|Picture"; later ones hold the
    /// word alone.
    /// </summary>
    private static IEnumerable<string> ParameterCells(SongVariation song, string parameter) =>
    [
        parameter,
        ParameterType,
        .. song.Items.Select(item => parameter == song.Parameters[0] ? $"{item[parameter]}|{item.Picture}" : item[parameter]!),
    ];

    private static IEnumerable<IEnumerable<string>> ParameterRows(List<SongSheet> sheets)
    {
        // Gives each list a column, and the loop runs until the longest list ends. Lists of 3 and
        // 5 words give five rows, with the first column empty in rows 4 and 5.
        var lists = sheets.Where(static sheet => sheet.IsTimelineSong).SelectMany(static sheet => sheet.Lists).ToList();
        yield return ["Value", .. lists.Select(static list => list.Parameter)];
        for (var index = 0; lists.Exists(list => index < list.Words.Count); index++)
            yield return [$"{index + 1}", .. lists.Select(list => list.Words.ElementAtOrDefault(index) ?? "")];
    }

    /// <summary>
    /// CellOf runs on each cell here, so callers pass words with their commas. The last row has no
    /// line break after it.
    /// </summary>
    private static byte[] WriteSheet(IEnumerable<IEnumerable<string>> rows) =>
        Encoding.UTF8.GetBytes(string.Join('\n', rows.Select(static cells => string.Join(',', cells.Select(CellOf)))));
}
