///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.URLDataSourceDocument.cs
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

[SerializationName("UrlDataSource")]
[Description("A data source which represents a single URL, used for activities which depend on URLs")]
[DocumentCollection("DataSources")]
public partial class URLDataSourceDocument : CurriculumDocument<URLDataSourceDocument>
{
	/// <summary>
	/// Nullable although required: the attribute only marks the rule, and the setter accepts null,
	/// so readers must still allow for it. RequiredAttribute here is the one in this namespace, not
	/// the one in DataAnnotations.
	/// </summary>
	[Description("The URL this data source represents")]
	[Required]
	public string? URL { get; set; }
	
	/// <summary>
	/// A plain string, so the same text serves all cultures, whereas VideoDataSourceDocument keeps
	/// a name for each teaching culture.
	/// </summary>
	[Description("The name displayed to the end user, will usually appear in the library")]
	[Required]
	public string? DisplayName { get; set; }
	
}
