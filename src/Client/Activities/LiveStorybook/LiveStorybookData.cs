using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Numerics;
using Client.Activities.LiveStorybook.Model;
using Client.Activities.Storybook2;
using GameEngine;
using Newtonsoft.Json;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.LiveStorybook;

/// <summary>A book from a folder on the web or on the disk. Sounds and pictures that are missing on the web are null.</summary>
public sealed class LiveStorybookData
{
    public const string BookFileName = "BookData.json";

    private const int MillisecondsBeforeClip = 200;

    private LiveStorybookData(List<Storybook2Data> spreads, Sprite? titleImage)
    {
        Spreads = spreads;
        TitleImage = titleImage;
    }

    /// <summary>The spreads in reading order.</summary>
    public List<Storybook2Data> Spreads { get; }

    public Sprite? TitleImage { get; }

    /// <param name="scope">Owns the pictures and sounds. Files that are being downloaded when it ends still arrive in the cache.</param>
    /// <param name="url">The folder of the book, with a slash at its end.</param>
    /// <returns>A future whose value is null if there is no book.</returns>
    public static Future<LiveStorybookData?> Load(Scope scope, string url)
    {
        var result = scope.NewFuture<LiveStorybookData?>();
        scope.NewCoroutine(() => Download(scope, url, result));
        return result;
    }

    /// <summary>Reads a book from a folder on the disk. Not used at present.</summary>
    /// <param name="scope">Owns the pictures and sounds.</param>
    /// <returns>A future whose value is null if there is no book.</returns>
    /// <exception cref="IOException">A file of the book is missing.</exception>
    public static Future<LiveStorybookData?> LocalLoad(Scope scope, string directory)
    {
        var folder = Path.TrimEndingDirectorySeparator(directory) + "/";
        var result = scope.NewFuture<LiveStorybookData?>();
        result.SetValue(ReadBook(File.ReadAllText(folder + BookFileName), folder) is { } book ? ReadContent(book) : null);
        return result;

        LiveStorybookData ReadContent(Book source)
        {
            var sources = SpreadsOf(source);
            var clips = ClipNames(sources).ToDictionary(static name => name, ReadClip);
            var spreads = sources.Select((spread, index) => new Storybook2Data
            {
                SpreadIndex = index,
                Bg = ReadPicture(spread.Image),
                LeftPage = Convert(spread.LeftPage, name => clips[name]),
                RightPage = Convert(spread.RightPage, name => clips[name]),
            });
            return new LiveStorybookData([.. spreads], ReadPicture(source.TitleImage));
        }

        AudioClip ReadClip(string name) => RemoteAssetsLoader.OwnedBy(scope, AudioClip.Decode(ReadFile(name), name, AudioType.Wav));

        Sprite? ReadPicture(string? name)
        {
            if (string.IsNullOrEmpty(name))
                return null;
            var texture = RemoteAssetsLoader.OwnedBy(scope, Texture.Decode(ReadFile(name), name));
            return RemoteAssetsLoader.OwnedBy(scope, new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), pivot: Vector2.Zero));
        }

        byte[] ReadFile(string name) => File.ReadAllBytes(folder + name);
    }

    /// <summary>Not used at present.</summary>
    public static string GetBookDataFileName() => BookFileName;

    private static IEnumerator Download(Scope scope, string url, Future<LiveStorybookData?> result)
    {
        var text = RemoteAssetsLoader.LoadText(scope, url + BookFileName, retry: true);
        yield return text;
        if (ReadBook(text.Value, url) is not { } book)
        {
            result.SetValue(null);
            yield break;
        }

        // The narration comes first, because the pictures are much larger.
        var sources = SpreadsOf(book);
        var clips = ClipNames(sources).ToDictionary(
            static name => name, name => RemoteAssetsLoader.LoadAudioClip(scope, url + name, AudioType.Wav, retry: true));
        yield return scope.NewBarrier([.. clips.Values]);

        var pictures = sources.ConvertAll(source => LoadPicture(scope, url, source.Image));
        var title = LoadPicture(scope, url, book.TitleImage);
        yield return scope.NewBarrier([title, .. pictures]);

        var spreads = sources.Select((source, index) => new Storybook2Data
        {
            SpreadIndex = index,
            PageNumber = index + 1,
            Bg = pictures[index].Value,
            LeftPage = Convert(source.LeftPage, name => clips[name].Value),
            RightPage = Convert(source.RightPage, name => clips[name].Value),
        });
        result.SetValue(new LiveStorybookData([.. spreads], title.Value));
    }

    private static Book? ReadBook(string? json, string url)
    {
        if (string.IsNullOrEmpty(json))
        {
            Log.Error("null or empty json string: " + url);
            return null;
        }

        try
        {
            return Book.FromJson(json);
        }
        catch (JsonException exception)
        {
            Log.Error($"{url}{BookFileName} does not describe a book: {exception.Message}");
            return null;
        }
    }

    private static Future<Sprite?> LoadPicture(Scope scope, string url, string? name)
    {
        if (!string.IsNullOrEmpty(name))
            return RemoteAssetsLoader.LoadSprite(scope, url + name, retry: true);
        var none = new Future<Sprite?>();
        none.SetValue(null);
        return none;
    }

    private static List<Spread> SpreadsOf(Book book) => book.Spreads?.OfType<Spread>().ToList() ?? [];

    private static IEnumerable<string> ClipNames(List<Spread> spreads) =>
        spreads.SelectMany(static spread => spread.Pages()).SelectMany(SentencesOf).SelectMany(ClipNames).Distinct();

    private static IEnumerable<string> ClipNames(Sentence sentence) => sentence.AudioClips?.OfType<string>() ?? [];

    private static IEnumerable<Sentence> SentencesOf(Page? page) => page?.Sentences?.OfType<Sentence>() ?? [];

    private static PageDataNonEngine Convert(Page? source, Func<string, AudioClip?> findClip)
    {
        var page = new PageDataNonEngine();
        foreach (var (line, sentence) in SentencesOf(source).Index())
        {
            // Text from the web must not be read as tags.
            page.Text.Add(RichText.Escape(sentence.Text ?? ""));
            foreach (var name in ClipNames(sentence))
            {
                page.Clips.Add(findClip(name));
                page.ClipsIndex.Add(line);
                page.AudioClipDelays.Add(MillisecondsBeforeClip);
            }
        }

        return page;
    }
}
