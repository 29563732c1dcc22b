///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.VideoDataSourceDocument.cs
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

[SerializationName("VideoDataSource")]
[Description("A data source that represents a video, accessed in three different qualities via three URLs.")]
[DocumentCollection("DataSources")]
public partial class VideoDataSourceDocument : CurriculumDocument<VideoDataSourceDocument>
{
	/// <summary>
	/// Has no initialiser, so a name missing from the JSON stays null and can be told apart from
	/// one that is present but has no texts.
	/// </summary>
	[Description("The name displayed to the end user, will usually appear in the library")]
	[Required]
	public TeachingTranslatable<string>? DisplayName { get; set; }
	
	/// <summary>
	/// Not marked as required, like the other two qualities, so a video may have just one or two of
	/// them. Code that picks a quality must check for null and fall back to another.
	/// </summary>
	[Description("The standard definition version of the video this data source represents.")]
	public string? StandardDefinitionURL { get; set; }
	
	/// <summary>
	/// Null means that this quality is not offered.
	/// </summary>
	[Description("The hight definition version of the video this data source represents.")]
	public string? HighDefinitionURL { get; set; }
	
	/// <summary>
	/// Independent of the other two: setting it does not imply that a lower quality exists.
	/// </summary>
	[Description("The ultra high definition version of the video this data source represents.")]
	public string? UltraHighDefinitionURL { get; set; }
	
	/// <summary>
	/// Reads the UK English name regardless of the teaching culture; the null check covers a
	/// document without a DisplayName.
	/// </summary>
	public override string? ToString() => DisplayName?[TeachingCulture.EnglishUk];
}
