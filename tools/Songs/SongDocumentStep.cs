/*
 * Builds a document for each show of the sheets with cues and saves them all in one asset, which
 * is why all sheets form one job. The kid's rig is read once and shared by the builders, which
 * need it to turn short joint names into paths.
 */
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Client.Activities.Songs.Shows.Documents;
using GameEngine;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Writes the file of song documents, with one document for each show of the sheets that have cues.</summary>
public sealed class SongDocumentStep : IContentStep
{
    public string Name => "song-documents";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => SongKeys.IsSheet(file) ? SongKeys.SheetFolder : null;

    public void Run(ContentContext context)
    {
        var sources = SoundSources.Of(context);
        var kidRig = new AnimationLibrary(file => AnimatorStep.Read(context, file)).Rig("Kid");
        var documents = new Dictionary<string, SongsDocument>();
        foreach (var sheet in SongSheet.ReadAll(sources).Where(static sheet => sheet.Root.Find(SongDocumentBuilder.CueLine) != null))
        {
            // Several songs may share a show, and Distinct builds it once. Each show gets its own
            // builder, since a builder keeps adding to its one document.
            foreach (var show in sheet.Songs.Select(static song => song.Show).Distinct())
                documents[show] = new SongDocumentBuilder(sheet, sheet.ReadScore(sources), show, kidRig).Build();
        }

        using var stream = new MemoryStream();
        SongsDocuments.Save(stream, documents);
        context.Add(SongsDocuments.LocalPath, nameof(TextAsset), stream.ToArray());
    }
}
