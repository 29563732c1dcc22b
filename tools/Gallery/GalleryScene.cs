using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using Client;
using Client.EntrySequence;
using GameEngine;
using Velmont.Wrenfold.Shared.Build;

namespace Gallery;

/// <summary>A visual test scene, which shows one feature of the engine or the program.</summary>
/// <remarks>
/// Its name on the command line is the class name in lower case with hyphens: <c>TextTags</c> is "text-tags". Scenes that read the sources of the
/// content, such as <c>poses</c> and <c>records</c>, must be started from the project's top folder.
/// </remarks>
public abstract class GalleryScene
{
    /// <summary>The time in seconds after which a screenshot is taken, unless the command line sets it.</summary>
    public virtual float ShotAfter => 0.5f;

    /// <summary>Adds the objects to the active scene, which is empty.</summary>
    public abstract void Build();

    /// <summary>Starts the sound as the program does.</summary>
    protected static IEnumerator StartSound()
    {
        // The sound reads its settings from the manifest, which only the program's own start loads.
        WrenfoldApp.BuildManifest = new BuildManifest();
        return SetupApplicationSequence.StartSound();
    }

    /// <summary>Returns the item with the file name that the command line asks for. Upper and lower case do not matter.</summary>
    /// <exception cref="UserException">There is no such item. The message lists all names.</exception>
    protected static T ChosenFrom<T>(IEnumerable<T> items, string name, Func<T, string> pathOf)
    {
        var names = new List<string>();
        foreach (var item in items)
        {
            names.Add(Path.GetFileName(pathOf(item)));
            if (names[^1].Equals(name, StringComparison.OrdinalIgnoreCase))
                return item;
        }

        throw new UserException($"There is no \"{name}\". There are: {string.Join(", ", names)}");
    }

    /// <summary>The paths of all templates in ordinal order: those for a canvas, or those for the world.</summary>
    protected static string[] TemplatePaths(bool isInterface)
    {
        using var pack = new PackFile(Program.PackFile);
        return [.. pack.Entries.Where(static entry => entry.Type == nameof(ObjectTemplate)).Select(static entry => entry.Path).Order(StringComparer.Ordinal)
            .Where(path => (ContentPack.Load<ObjectTemplate>(path)!.Root.Get<UiRect>() != null) == isInterface)];
    }

    /// <summary>The items of a page, which has at least one.</summary>
    /// <exception cref="UserException">There is no such page.</exception>
    protected static T[] PageOf<T>(IEnumerable<T> items, int pageIndex, int pageSize)
    {
        var page = items.Skip(pageIndex * pageSize).Take(pageSize).ToArray();
        return page.Length > 0 ? page : throw new UserException($"There is no page {pageIndex + 1}.");
    }

    /// <summary>Splits "Kid-2" into the name and the index of the page. Without a number it is the first page.</summary>
    protected static (string Name, int PageIndex) SplitPage(string argument)
    {
        var words = argument.Split('-');
        return (words[0], words.Length > 1 ? int.Parse(words[1], CultureInfo.InvariantCulture) - 1 : 0);
    }
}
