///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SortItOutDataSourceDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("SortItOutDataSource")]
[Description("A data source which represents several lists of curriculums words, used by the Sort It Out activity")]
[DocumentCollection("DataSources")]
public partial class SortItOutDataSourceDocument : CurriculumDocument<SortItOutDataSourceDocument>
{
	/// <summary>
	/// Defaults to false, so shelves start without an example unless the data asks for one.
	/// </summary>
	[Description("If true, each shelf will start with an element already on it.")]
	public bool StartWithExample { get; set; } = false;
	
	/// <summary>
	/// Matches the enum's zero value, so setting nothing and choosing Shelves give the same result.
	/// </summary>
	[Description("Defines the background image that the images will be sorted into.")]
	public SortItOutBackgroundType BackgroundType { get; set; } = SortItOutBackgroundType.Shelves;
	
	/// <summary>
	/// The outer index picks the shelf and the inner one a word: Shelves[1][0] is the first word of
	/// the second shelf. The outer list is null until assigned, and an inner list can be empty, so
	/// check before taking a first element.
	/// </summary>
	[Description("A list of lists. Each list represents a single shelf, and all of the words that must be sorted onto it.")]
	public List<List<DocumentLink<CurriculumWordDocument>>>? Shelves { get; set; }
	
}
