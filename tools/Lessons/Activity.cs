using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Lessons;

/// <summary>An activity as lessons name it.</summary>
/// <param name="Plays">The game of the screen; "" for those of the carpet.</param>
internal sealed record Activity(SheetEntry Sheet, string Plays, ActivityDataSourceType? Data, string[] Needs, DocumentLink<ActivityDocument> Link);
