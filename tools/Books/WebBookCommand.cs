/*
 * Turns a level book from the built content pack into a folder of WebP pictures, WAV recordings
 * and one JSON file that describes them. Run walks through the spreads by number, and SavePage
 * gathers the sentences and recordings of one page. Both Save methods write a file and return its
 * name, so building the description is also what writes the media. The JSON file comes last, when
 * all the names are known.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities.LiveStorybook;
using Client.Activities.Storybook2;
using GameEngine;
using Newtonsoft.Json;
using SkiaSharp;
using WrenfoldTools.Code;

namespace WrenfoldTools.Books;

/// <summary>Writes a level book in the format in which the program downloads books, for the asset host.</summary>
public sealed class WebBookCommand : ToolCommand
{
    private const int PictureQuality = 85;

    public override string Name => "webbook";

    public override string Summary => "SERIES/BOOK FOLDER: writes a level book, such as Series1/Book1, in the form that the program reads from the web";

    public override int Run(string[] arguments)
    {
        if (arguments is not [var book, var folder])
        {
            Console.Error.WriteLine($"Usage: ./tool {Name} {Summary}");
            return 1;
        }

        // RequirePack throws if the content has not been built, so in that case not even the
        // folder is created.
        using var host = new EngineHost(new EngineOptions { Packs = [BuiltContent.RequirePack()] });
        Directory.CreateDirectory(folder);
        var source = $"{BookPaths.Books}{Cultures.British}/{book}/";
        var spreads = new List<object>();
        // The first number without a picture ends the book: with Spread1, Spread2 and Spread4, two
        // spreads are written.
        for (var number = 1; ContentPack.Load<Sprite>($"{source}Spread{number}/spread") is { } picture; number++)
        {
            var name = $"spread{number}";
            // The property names become the keys in the JSON file exactly as they are spelled
            // here, so renaming one changes the format.
            spreads.Add(new
            {
                image = Save(picture, folder, name),
                leftpage = SavePage($"{source}Spread{number}/LeftPage", folder, name + "left"),
                rightpage = SavePage($"{source}Spread{number}/RightPage", folder, name + "right"),
            });
        }

        if (spreads.Count == 0)
        {
            Console.Error.WriteLine($"There is no book {source}");
            return 1;
        }

        var data = new { titleimage = Save(ContentPack.Load<Sprite>(source + "TitleImage")!, folder, "title"), spreads };
        File.WriteAllText(Path.Combine(folder, LiveStorybookData.BookFileName), JsonConvert.SerializeObject(data, Formatting.Indented));
        return 0;
    }

    /// <summary>Saves the recordings of a page, and returns its description for BookData.json.</summary>
    private static object SavePage(string source, string folder, string name)
    {
        var page = ContentPack.Load<PageData>(source)!;
        return new
        {
            sentences = page.Text.Select((text, line) => new
            {
                text,
                audioclips = page.Clips.Index().Where(clip => page.ClipsIndex[clip.Index] == line)
                    .Select(clip => Save(clip.Item!, folder, $"{name}{clip.Index + 1}")).ToArray(),
            }).ToArray(),
        };
    }

    /// <returns>The name of the file.</returns>
    private static string Save(Sprite picture, string folder, string name)
    {
        using var bitmap = SKBitmap.Decode(picture.Texture.EncodePng());
        using var packed = bitmap.Encode(SKEncodedImageFormat.Webp, PictureQuality);
        File.WriteAllBytes(Path.Combine(folder, name + ".webp"), packed.ToArray());
        return name + ".webp";
    }

    /// <returns>The name of the file.</returns>
    private static string Save(AudioClip clip, string folder, string name)
    {
        File.WriteAllBytes(Path.Combine(folder, name + ".wav"), WaveFile.Write(clip.Data, clip.Channels, clip.Frequency));
        return name + ".wav";
    }
}
