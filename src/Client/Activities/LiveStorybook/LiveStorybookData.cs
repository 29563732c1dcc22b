using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Storybook2;
using GameEngine;
using Newtonsoft.Json;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.LiveStorybook;

/// <summary>A book from a folder on the web, with its pictures and recordings. What can't be fetched stays empty.</summary>
public sealed class LiveStorybookData
{
    public const string BookFileName = "BookData.json";

    private const int MillisecondsBeforeClip = 200;

    public List<Storybook2Data> Spreads { get; } = [];

    public Sprite? TitleImage { get; private set; }

    /// <param name="url">The folder, with a slash at its end.</param>
    /// <returns>Null if there is no book.</returns>
    public static Future<LiveStorybookData?> Load(Scope scope, string url)
    {
        var result = scope.NewFuture<LiveStorybookData?>();
        scope.NewCoroutine(Fetch);
        return result;

        IEnumerator Fetch()
        {
            var text = RemoteAssetsLoader.LoadText(scope, url + BookFileName, retry: true);
            yield return text;
            var data = new LiveStorybookData();
            var book = Read(text.Value, url);
            if (book != null)
                yield return data.Fill(scope, url, book);
            result.SetValue(book == null ? null : data);
        }
    }

    private static Book? Read(string? json, string url)
    {
        try
        {
            if (!string.IsNullOrEmpty(json))
                return JsonConvert.DeserializeObject<Book>(json, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None });
            Log.Error("null or empty json string: " + url);
        }
        catch (JsonException exception)
        {
            Log.Error($"{url}{BookFileName} is no book: {exception.Message}");
        }

        return null;
    }

    private static PageData Convert(Page? source, Dictionary<string, Future<AudioClip?>> clips)
    {
        var page = new PageData();
        foreach (var (line, sentence) in SentencesOf(source).Index())
        {
            page.Text.Add(sentence.Text ?? "");
            foreach (var name in ClipsOf(sentence))
            {
                page.Clips.Add(clips[name].Value);
                page.ClipsIndex.Add(line);
                page.AudioClipDelays.Add(MillisecondsBeforeClip);
            }
        }

        return page;
    }

    private static IEnumerable<Sentence> SentencesOf(Page? page) => page?.Sentences?.OfType<Sentence>() ?? [];

    private static IEnumerable<string> ClipsOf(Sentence sentence) => sentence.AudioClips?.OfType<string>() ?? [];

    private IEnumerator Fill(Scope scope, string url, Book book)
    {
        var spreads = book.Spreads?.OfType<Spread>().ToList() ?? [];
        var clips = spreads.SelectMany(static spread => SentencesOf(spread.LeftPage).Concat(SentencesOf(spread.RightPage))).SelectMany(ClipsOf)
            .Distinct().ToDictionary(static name => name, name => RemoteAssetsLoader.LoadAudioClip(scope, url + name, retry: true));
        var pictures = spreads.ConvertAll(spread => RemoteAssetsLoader.LoadSprite(scope, url + spread.Image, retry: true));
        var title = RemoteAssetsLoader.LoadSprite(scope, url + book.TitleImage, retry: true);
        yield return scope.NewBarrier([title, .. pictures, .. clips.Values]);
        TitleImage = title.Value;
        Spreads.AddRange(spreads.Select((spread, index) => new Storybook2Data
        {
            SpreadIndex = index,
            Bg = pictures[index].Value,
            LeftPage = Convert(spread.LeftPage, clips),
            RightPage = Convert(spread.RightPage, clips),
        }));
    }

    // The book's file; the case of its names does not matter.
    private sealed record Book(Spread?[]? Spreads, string? TitleImage);

    private sealed record Spread(Page? LeftPage, Page? RightPage, string? Image);

    private sealed record Page(Sentence?[]? Sentences);

    private sealed record Sentence(string? Text, string?[]? AudioClips);
}
